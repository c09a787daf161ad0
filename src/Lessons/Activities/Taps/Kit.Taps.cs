using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Buttons and dialogues.
public static partial class Kit
{
    /// <summary>A button that carries its name, or a picture, and the marks of an answer.</summary>
    public static Node AnswerButton(string name, float x, float y, float width = 330, float height = 130, Color? color = null, Sprite? picture = null)
    {
        var button = TextButton(name, name, x, y, width, height, color ?? Color.Blue, picture: picture);
        // Long words need the room at the sides.
        button["text"].Size += new Vector2(height * .4f, 0);
        button.Add(RightMark(width, height));
        button.Add(WrongSign(height * .8f));
        return button;
    }

    /// <summary>A word on a white sign, which stays on the stage.</summary>
    public static Node Sign(string word, float x, float y, float letters)
    {
        var width = new Label(word, letters) { Weight = 800 }.Measure().X + letters * .9f;
        var right = y + letters * .75f > LessonScene.MenuPlace.Y - LessonScene.MenuSize / 2 ? LessonScene.MenuPlace.X - LessonScene.MenuSize / 2 - 15 : 940;
        return Group("sign", Math.Min(x, right - width / 2), y, width, letters * 1.5f, new Shape { Color = Color.White, Bottom = "#FFF3DC", Radius = letters * .75f, Shadow = 10, Touchable = false },
            Text(word, letters, 0, 0, width, letters * 1.5f, weight: 800));
    }

    /// <summary>A large thing where it stands; what belongs to the sky floats. It hops when it is touched.</summary>
    public static Node Standing(Sprite thing, float x, float y, float size) =>
        Group("thing", x, IsInTheSky(thing) ? y + 40 : y, size, size, Big(thing, 0, 0, size));

    /// <summary>Before a card quiz begins, a pointer taps the first answer: "cat", or "cat,dog" where there are several. The line should last four seconds, as the pointer does.</summary>
    public static Node WithTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardQuizPart>()!;
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        Node[] cards = [.. answer.Split(',').Select(name => part.cardTransList[Find(part.cards, name)])];
        part.firstObj = cards[0];
        if (part is TwoTapPart two) two.secondObj = cards[1];
        if (part is ThreeTapPart three) three.thirdObj = cards[2];
        part.cursorObj = scene.Add(Pic("👆", 0, -240, 170));
        return scene;
    }
}
