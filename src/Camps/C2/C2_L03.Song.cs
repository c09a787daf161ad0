using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All letters hang as lanterns over a meadow, and friends sing them.
public sealed partial class C2_L03
{
    public Node V5()
    {
        Sprite[] pictures =
        [
            "🍎",
            "⚽",
            "🐱",
            "🐶",
            "🥚",
            "🐟",
            "🐐",
            "🎩",
            "🐞",
            "jam",
            "🔑",
            "🍋",
            "🐭",
            "walnut",
            "🐙",
            "🍐",
            "👸🏻",
            "🐰",
            "🐍",
            "🐢",
            "☂️",
            "👩🏻‍⚕️",
            "🐺",
            "🦊",
            "🪀",
            "🦓",
        ];
        string[] words =
        [
            "apple",
            "ball",
            "cat",
            "dog",
            "egg",
            "fish",
            "goat",
            "hat",
            "insect",
            "jam",
            "key",
            "lemon",
            "mouse",
            "nut",
            "octopus",
            "pear",
            "queen",
            "rabbit",
            "snake",
            "turtle",
            "umbrella",
            "vet",
            "wolf",
            "fox",
            "yo-yo",
            "zebra",
        ];
        // Seven letters to a phrase, one a beat. The second verse begins a second after the last letter, and with a phrase.
        var (tune, phrases) = (Melody.Named("ring"), "abac");
        var first = tune.PhraseLength - 4 * tune.Beat - 1;
        var part = new C2_L03_V5
        {
            times = [.. Enumerable.Range(0, 26).Select(i => first + i / 7 * tune.PhraseLength + i % 7 * tune.Beat)],
            song = tune.Music(phrases + phrases, first),
        };
        part.alphabet_sounds = Spoken(
            words.Select((word, i) => part.alphabet[i] == "x" ? "x, x. The x is in fox!" : $"{word[0]}, {word[0]}, {word}."),
            "mei");
        part.alphaBtns = [.. words.Select((_, i) =>
        {
            var (at, ink) = (At(i), inks[i % 7]);
            var button = new Button();
            Group(part.alphabet[i], at.X, at.Y, 166, 166, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With =
                {
                    new Shape { Color = "#FFF7DC", Bottom = "#FFD98A", Radius = 83, Shadow = 8 },
                    Text(part.alphabet[i], 120, 0, 6, 166, 166, ink, weight: 800),
                } }.Fill(),
                // It shines, and whoever begins with it dances below.
                Later(Group("sel", 0, 0, 210, 210,
                    new Shape { Color = ink.Lighter(.25f), Bottom = ink, Radius = 105, Shadow = 8 },
                    new PopUp(),
                    Text(part.alphabet[i], 150, 0, 8, 210, 210, Color.White, weight: 800),
                    Pic(pictures[i], -at.X, -255 - at.Y, 260, new PopUp()).Wobbles(8, .1f))));
            return button;
        })];
        var singer = Friend("mei", -400, Pose.Cheer, .5f, -385);
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(
                    tune.Word("mei", phrases[i / 7], i % 7, part.alphabet[i].ToUpperInvariant()),
                    at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("I'm Mouse. k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 230))] };
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        over.Cues[0].Call.Add(part.Next);
        return Scene(part, [Landscape(new(Place.Meadow, Mood.Night), 1.2f, 0, 0), .. Strings(), .. part.alphaBtns.Select(b => b.Node),
            new Node("choir") { With =
            {
                new Dancing { beat = tune.Beat, from = first },
                Friend("bear", -690, Pose.Cheer, .46f, -385),
                singer,
                Friend("fox", 400, Pose.Cheer, .48f, -385),
                Friend("jun", 690, Pose.Cheer, .5f, -385),
                new Animator { Motions = [over] },
            } }.Fill(),
            new Node("visitor") { With = { mouse, part.mouseAnim, Friend("mouse", 1100, Pose.Hold, .7f, -370, "🔑") } }.Fill()]);
    }

    const int Row = 9;

    // Three strings of lanterns, which hang through a little.
    static Vector2 At(int letter)
    {
        var (row, column) = Math.DivRem(letter, Row);
        var x = (row == 2 ? 97 : 0) - 780 + column * 195f;
        return new(x, 322 - row * 190 + x * x / 26000);
    }

    static IEnumerable<Node> Strings() => Enumerable.Range(0, 3).Select(row =>
        Cord("#C9A56A", 8, Enumerable.Range(0, 21).Select(i => i * 100 - 1000f).Select(x => new Vector2(x, 392 - row * 190 + x * x / 26000))));
}
