using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All letters hang as lanterns over a meadow, friends sing them round the world, and whoever begins with a letter comes and dances.
public sealed partial class C2_L03
{
    public Node V5()
    {
        Sprite[] pictures =
        [
            "🍎",
            "⚽",
            Doing("🐱", Pose.Dance),
            Doing("🐶", Pose.Cheer),
            "🥚",
            "🐟",
            Doing("🐐", Pose.Cheer),
            "🎩",
            "igloo",
            "jam",
            "🔑",
            "🍋",
            Doing("mouse", Pose.Dance),
            "walnut",
            "🐙",
            "🍐",
            Doing("👸🏻", Pose.Wave),
            Doing("🐰", Pose.Jump),
            "🐍",
            "🐢",
            "☂️",
            "🎻",
            "🐳",
            Doing("fox", Pose.Dance),
            "🪀",
            Doing("🦓", Pose.Cheer),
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
            "igloo",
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
            "violin",
            "whale",
            "fox",
            "yo-yo",
            "zebra",
        ];
        // Each letter takes the lanterns to where its thing is at home.
        Backdrop[] homes =
        [
            new(Place.Garden), new(Place.Playground), new(Place.LivingRoom, Mood.Evening), new(Place.Park), new(Place.Farm), new(Place.River), new(Place.Mountains),
            new(Place.Circus), new(Place.Snow), new(Place.Kitchen), new(Place.Castle), new(Place.Market), new(Place.Library), new(Place.Forest),
            new(Place.UnderSea), new(Place.Hills), new(Place.Castle, Mood.Evening), new(Place.Meadow), new(Place.Desert), new(Place.Beach), new(Place.Street, Mood.Rain),
            new(Place.Theatre), new(Place.Sea, Mood.Evening), new(Place.CampSite, Mood.Evening), new(Place.SchoolYard), new(Place.Zoo),
        ];
        Node[] seen = [.. homes.Select((home, i) => Later(Landscape(home, 1.2f + i % 3 * .1f, i % 2 * 200 - 100, 60)))];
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
            var lit = Later(Group("sel", 0, 0, 166, 166,
                new Brings { what = seen[i] },
                Named("plays", AsOne([.. i % 4 == 1 ? [MeiAt(i)] : Array.Empty<Node>(), InTheSong(part.alphabet[i]), WithItsLetter(part.alphabet[i], pictures[i]), .. i % 4 == 1 ? [] : new[] { MeiAt(i) }])).At(-at.X, -at.Y)));
            Group(part.alphabet[i], at.X, at.Y, 126, 126, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With =
                {
                    new Shape { Color = "#FFF7DC", Bottom = "#FFD98A", Radius = 63, Shadow = 8 },
                    Text(part.alphabet[i], 92, 0, 5, 126, 126, ink, weight: 800),
                } }.Fill(),
                // It comes down as large as a house, and whoever begins with it plays there.
                lit);
            return button;
        })];
        var singer = Friend("mei", -690, Pose.Cheer, .85f, -420);
        singer.Add(new SingsUnseen());
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(
                    tune.Word("mei", phrases[i / 7], i % 7, part.alphabet[i].ToUpperInvariant()),
                    at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("I'm Mouse. k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 440))] };
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        over.Cues[0].Call.Add(part.Next);
        return Scene(part, [AsOne(Landscape(new(Place.Meadow, Mood.Night), 1.5f, 0, 0), Friend("bear", 0, Pose.PointUp, .8f, -420), Friend("jun", 560, Pose.PointUp, .8f, -420)), .. seen,
            new Node("strings") { With = { new HangsBetweenLetters(), Strings() } }.Fill(), .. part.alphaBtns.Select(b => b.Node),
            new Node("choir") { With =
            {
                new Dancing { beat = tune.Beat, from = first },
                singer,
                new Animator { Motions = [over] },
            } }.Fill(),
            new Node("visitor") { With = { mouse, part.mouseAnim, Friend("mouse", 1100, Pose.Hold, .7f, -370, "🔑") } }.Fill()]);
    }

    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintIgloo() => Sprite.Paint("igloo", 512, () => Group("", 0, 0, 512, 512,
        Group("dome", 0, 60, 480, 320, [new Mask(), Oval(0, -160, 470, 620, "#FFFFFF", "#B9DDF5"), .. SideBySide(4, 78).Select(y => Box(0, y - 40, 480, 6, 0, "#8CC0E6"))]),
        Box(0, -130, 230, 60, 20, "#EAF6FF", "#A9D2EE"), Oval(0, -40, 210, 240, "#EAF6FF", "#A9D2EE"), Oval(0, -54, 140, 180, "#31517F", "#1E3557")));

    // She pushes, climbs, hides behind them and falls off.
    static Node MeiAt(int letter) => letter switch
    {
        0 => Friend("mei", -480, Pose.Beg, 1.2f, -400).FacingRight().Feels(Feeling.Hungry),
        1 => Friend("mei", -470, Pose.Wave, 1.2f, -400),
        2 => Friend("mei", -480, Pose.Dance, 1.2f, -400),
        3 => Friend("mei", -500, Pose.Push, 1.2f, -400).AtIt().FacingRight(),
        4 => Friend("mei", -500, Pose.Hush, 1.2f, -400).FacingRight(),
        5 => Friend("mei", -480, Pose.Cheer, 1.2f, -400),
        6 => Friend("mei", -470, Pose.SitOnTheGround, 1.2f, -360).Feels(Feeling.Surprised),
        7 => Friend("mei", -460, Pose.Clap, 1.2f, -400).FacingRight(),
        8 => Friend("mei", -330, Pose.Shelter, 1.2f, -400).Trembles(),
        9 => Friend("mei", -380, Pose.Eyes, 1.2f, -400),
        10 => Friend("mei", -420, Pose.Jump, 1.2f, -400).FacingRight(),
        11 => Friend("mei", -330, Pose.Knees, 1.2f, -400).Feels(Feeling.Sour),
        12 => Friend("mei", -620, Pose.Fall, 1.2f, -380),
        13 => Friend("mei", -500, Pose.Wave, 1.2f, -400),
        14 => Friend("mei", -560, Pose.Swim, 1.2f, -200).FacingRight(),
        15 => Friend("mei", -480, Pose.Catch, 1.2f, -400).AtIt(),
        16 => Friend("mei", -480, Pose.Bow, 1.2f, -400).FacingRight(),
        17 => Friend("mei", -380, Pose.Ears, 1.2f, -400),
        18 => Friend("mei", -560, Pose.Run, 1.2f, -400).Feels(Feeling.Scared),
        19 => Friend("mei", -480, Pose.Lie, 1.2f, -400),
        20 => Friend("mei", -480, Pose.Shoulders, 1.2f, -400).Feels(Feeling.Sad),
        21 => Friend("mei", -330, Pose.Cheer, 1.2f, -400),
        22 => Friend("mei", -600, Pose.Row, 1, -330).FacingRight(),
        23 => Friend("mei", -480, Pose.Laugh, 1.2f, -400),
        24 => Friend("mei", -520, Pose.Jump, 1.2f, -400),
        _ => Friend("mei", -470, Pose.Sleep, 1.2f, -380),
    };

    // Some letters need room below.
    static Node InTheSong(string letter) => letter is "g" or "j" or "p" or "q" or "y" ? Giant(letter, 130, 15, 950) : Giant(letter, 130, -60, 1200);

    // On top of its letter, in it, or beside its foot.
    static Node WithItsLetter(string letter, Sprite thing) => letter switch
    {
        "b" or "h" or "k" => Pic(thing, 250, 240, 330).Floating().Bobs(0, 70, .1f),
        "d" => Pic(thing, 20, 260, 380).Floating().Bobs(0, 50, .1f),
        "f" or "l" or "t" or "i" or "j" => Pic(thing, 900, -190, 460).Moves(560, -190, 0, .4f).Wobbles(8, .4f),
        "o" or "c" or "u" or "v" => Pic(thing, 130, 700, 400).Floating().Moves(130, letter is "o" ? -120 : 20, 0, .35f).Wobbles(8, .4f),
        "g" or "p" or "q" or "y" => Pic(thing, 130, 300, 370).Floating().Bobs(0, 30, .1f),
        _ => Pic(thing, 130, 270, 400).Floating().Bobs(0, 60, .1f),
    };

    const int Row = 13;

    // Two strings of lanterns, which hang through a little.
    static Vector2 At(int letter)
    {
        var (row, column) = Math.DivRem(letter, Row);
        var x = -816 + column * 136f;
        return new(x, 325 - row * 136 + x * x / 26000);
    }

    static IEnumerable<Node> Strings() => Enumerable.Range(0, 2).Select(row =>
        Cord("#C9A56A", 8, Enumerable.Range(0, 21).Select(i => i * 100 - 1000f).Select(x => new Vector2(x, 375 - row * 136 + x * x / 26000))));
}

/// <summary>Strings and lanterns are out of sight while a letter is sung. Later there is room for both.</summary>
public sealed class HangsBetweenLetters : Component
{
    protected override void OnFrame()
    {
        var song = Node.Above<C2_L03_V5>()!;
        var isSung = song.isPlaying && song.alphaBtns.Any(letter => letter.Node["sel"].Active);
        Node.Opacity = isSung ? 0 : 1;
        foreach (var letter in song.alphaBtns)
        {
            letter.Interactable = !song.isPlaying;
            letter.Node["default"].Opacity = Node.Opacity;
            var plays = letter.Node["sel"]["plays"];
            plays.Scale = Vector2.One * (song.isPlaying ? 1 : .62f);
            plays.LocalPosition = new Vector2(song.isPlaying ? 0 : 50, song.isPlaying ? 0 : -185) - letter.Node.LocalPosition;
        }
    }
}

/// <summary>While a letter is sung, she is seen playing with it.</summary>
public sealed class SingsUnseen : Component
{
    protected override void OnFrame() => Node.Opacity = Node.Above<C2_L03_V5>()!.alphaBtns.Any(letter => letter.Node["sel"].Active) ? 0 : 1;
}
