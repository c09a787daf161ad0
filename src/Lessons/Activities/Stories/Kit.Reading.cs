using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Books and films in which something is touched or caught.
public static partial class Kit
{
    /// <summary>Pictures fall from the sky, and the child catches the one that is asked for.</summary>
    /// <param name="part">A script of one's own.</param>
    public static Node Catch(IReadOnlyList<Word> words, DropGame? part = null)
    {
        var size = Math.Min(270, 1400f / words.Count);
        part ??= Script(new DropGame());
        part.initdata = [.. words.Select(w => new DropGame_Data { str = w.Text, sprite = w.Picture })];
        part.data = [.. part.initdata];
        part.problems = [.. OneQuestionEach(words)];
        part.obj = Later(Group("falling", 0, 0, size, size, new Shape { Color = Color.Clear }, new Hitbox(), new Falling(), new DropObjCtrl(), Pic(null, 0, 0, size), WrongSign(size * .6f)));
        part.obj_parent = new Node("sky").Fill();
        part.gameOver = Later(Group("game over", 0, 60, 900, 520, new PopUp(),
            Panel("sign", 0, 0, 820, 480, Color.White, Pic("🙈", 0, 85, 220), Text("Oh! It's gone.", 76, 0, -65, 760, weight: 800)),
            RoundButton("again", "refresh", 0, -225, 170, Color.Green, part.OnClickReplay)));
        part.successObj = Later(Group("success", 0, 80, 700, 600, new PopUp(), Pic("🏆", 0, 0, 460)));
        return On(Lesson.Here, Scene(part, part.obj, part.obj_parent, Group("deadline", 0, Ground - 40, 2400, 40, new Hitbox()), part.gameOver, part.successObj));
    }
}
