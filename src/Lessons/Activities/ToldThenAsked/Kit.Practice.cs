using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Practice: first it is told, then the child does it.
public static partial class Kit
{
    /// <summary>Says the present line again.</summary>
    public static Node Ear(Part part) => Ear("repeat", part.Repeat);

    /// <summary>The button that says something again, beside the lesson's name.</summary>
    public static Node Ear(string name, Action? tapped = null) => RoundButton(name, "speaker", -552, 462, 104, Color.Blue, tapped);

    static string[] Texts(IEnumerable<Word> words) => [.. words.Select(w => w.Text)];

    static string[] Questions(IEnumerable<Word> words) => [.. words.Select(w => w.Question)];

    // These hang in the sky; everything else stands on the ground.
    const string inTheSky = "☀️🌞🌙🌝🌛⭐🌟☁️🌧️⛅🌈✈️🚁🚀🎈🪁🦋🐦🐝🐞🦅🦇🛸⚡❄️🌠🌕💭🌬️🌨️🌦️🌤️🌥️⛈️🌩️";

    static bool IsInTheSky(Sprite thing) => inTheSky.Contains(thing.Name, StringComparison.Ordinal);

    /// <summary>Things that stand about in a landscape, with the marks of an answer.</summary>
    static Node[] Things(IReadOnlyList<Word> words, Action<Node>? tapped = null) =>
        [.. words.Select((word, i) => Thing(word.Text, word.Picture, i, words.Count)).Select(thing => tapped is null ? thing : thing.Calls(tapped))];

    /// <summary>One of so many, side by side.</summary>
    static Node Thing(string name, Sprite picture, int i, int count, IPiece? look = null)
    {
        var size = Math.Min(340, 1540f / count);
        return Group(name, (i - (count - 1) / 2f) * 1720 / count, HeightOf(picture, size, i), size, size,
            new Shape { Color = Color.Clear }, RightMark(size, size),
            Group("face", 0, 0, size, size, look, Pic(picture, 0, 0, size)),
            WrongSign(size * .6f));
    }

    // Every other one stands a little further back, but still on the ground of any place.
    static float HeightOf(Sprite thing, float size, int i) => IsInTheSky(thing) ? 410 - size / 2 : Ground + size * .44f + (i % 2 == 0 ? 75 : 0);

    /// <summary>Things are told where they stand, and then asked for there. A button says every line again.</summary>
    public static Node HearAndTap(IReadOnlyList<Word> words, Place place, IntroTapPart? part = null)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        part ??= Script(new NewIntroTapPart());
        part.introSectionCount = words.Count - 1;
        part.answerList = Texts(asked);
        part.rightAudio = "fx:right";
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        var things = Group("Panel", 0, 0, World.Width, World.Height, Things(words, part.buttonCallBack));
        things[0].Mark(true);
        if (part is NewIntroTapPart here) here._parent = things;
        return On(place, Scene(part, things, Ear(part)));
    }
}
