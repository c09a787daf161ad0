using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Pictures that wait for a word, and go on as soon as it is found.</summary>
public static class HappensWithWords
{
    /// <summary>As soon as the word of its picture is found, this takes the place of what was there.</summary>
    public static Node Until(Node before, params Node[] after) => AsOne(before, Later(Group("then", 0, 0, 0, 0, [new Consequence(), new Instead { of = before }, .. after])));

    /// <summary>As soon as the word of its picture is found, this comes.</summary>
    public static Node Then(params Node[] after) => Until(AsOne(), after);

    /// <summary>The word of this picture is found. Where nothing has waited for that, its largest thing acts in its own way.</summary>
    public static void GoesOn(this Node picture)
    {
        Node[] then = [.. picture.AllBelow<Consequence>().Select(waits => waits.Node)];
        foreach (var comes in then) comes.Show();
        if (then.Length == 0) Antics.Begin(picture);
    }

    /// <summary>The sentence of this picture has got one more word, and whoever or whatever that names acts at once. If it names nobody, all take turns from left to right.</summary>
    /// <param name="number">Which word it is, from 1 on.</param>
    public static void Hears(this Node picture, string word, int number)
    {
        string[] words = [.. word.ToLowerInvariant().Split(' ').Select(w => w.Trim(' ', '.', ',', '!', '?', ':'))];
        Node[] there =
        [
            .. picture.AllBelow<Actor>(hidden: false).Select(friend => friend.Node)
                .Concat(picture.AllBelow<Picture>(hidden: false).Select(thing => thing.Node).Where(thing => thing.Width is > 150 and < 1000 && thing.Above<Backdrop>() is null && thing.Above<Actor>() is null))
                .OrderBy(one => one.Middle.X),
        ];
        if (there.Length == 0) return;
        var acts = Array.Find(there, one => words.Contains(one.Name)) ?? there[(number - 1) % there.Length];
        if (acts.Get<Actor>() is { } named) named.Cheer();
        else Antics.Begin(acts);
    }
}

public static partial class Kit
{
    /// <summary>While a right answer is marked, a page fills the stage: one for each question. It lies on top of the scene.</summary>
    public static Node HappensNow(IEnumerable<Node> answers, params IEnumerable<Node> pages)
    {
        var happens = Later(WithEachQuestion(pages.Select(page => Photo(page, 0, 0, World.Width))));
        happens.Touchable = false;
        foreach (var answer in answers) answer["right"].Add(new ComesAlive { Does = happens, Stays = false });
        return happens;
    }
}

/// <summary>Lies on the mark of an answer: while that shows, none of the answers lies before the picture.</summary>
public sealed class GivesWay : Component
{
    public Node[] answers = [];

    protected override void OnFrame() => Fade(answers[0].Opacity - .02f);

    protected override void OnHidden() => Fade(1);

    void Fade(float opacity)
    {
        foreach (var answer in answers) answer.Opacity = Math.Max(0, opacity);
    }
}

/// <summary>Waits in a picture for the right word.</summary>
public sealed class Consequence : Component;

/// <summary>Lies on the mark of a word: when it's found, the picture that is seen goes on.</summary>
public sealed class TellsOn : Component
{
    public Node? pictures;

    protected override void OnShown()
    {
        foreach (var picture in pictures!.Children.Where(p => p.Active).ToArray()) picture.GoesOn();
    }
}
