/*
 * Builds the alphabet song: 26 lanterns on two strings, each holding a large scene for its letter
 * and tied to a landscape. V5 goes by position throughout, so words, homes, times and lanterns at
 * index i belong to the letter 'a' + i. One timetable, counted from the melody's beat, sets the
 * letters, the singer and the dancing. While it runs, HangsBetweenLetters and SingsUnseen look in
 * each frame whether a lantern's "sel" node is active, and hide or show strings, lanterns and
 * singer to match. Both look for the C2_L03_V5 above them, so they have to stay inside its scene.
 */
namespace Kestova.Camps;

// All letters hang as lanterns over a meadow, friends sing them round the world, and whoever begins with a letter comes and dances.
public sealed partial class C2_L03
{
    /// <summary>
    /// The order of the steps matters: part.times has to be filled before the singer's loop reads
    /// it, and part.alphaBtns before the mouse is given its k_obj and before the scene collects the
    /// lanterns.
    /// </summary>
    public Node V5()
    {
        // The letter comes from the position, not from the word, so this list needs 26 entries in
        // alphabetical order. Position 23 is x, though its word is "fox". A new word also needs a
        // fitting entry in homes and in Joke, which know nothing of this list.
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
            new(Place.Theatre), new(Place.OpenSea), new(Place.CampSite, Mood.Evening), new(Place.SchoolYard), new(Place.Zoo),
        ];
        // Size and shift vary with the index, so that neighbours never look alike: i = 4 gives 1.3
        // and -100, i = 5 gives 1.4 and 100. The nodes are kept in an array because each is used
        // twice, as the target of its lantern's Brings and as a child of the scene.
        Node[] seen = [.. homes.Select((home, i) => Later(Landscape(home, 1.2f + i % 3 * .1f, i % 2 * 200 - 100, 60)))];
        // Seven letters to a phrase, one a beat. The second verse begins a second after the last letter, and with a phrase.
        var (tune, phrases) = (Melody.Named("ring"), "abac");
        // z is the fifth letter of the fourth phrase, so from z to the a of the second verse it is
        // one phrase less four beats. That is just first + 1: a clock started again one second
        // after z reaches its first letter exactly where the tune does, at first + 4 phrases.
        var first = tune.PhraseLength - 4 * tune.Beat - 1;
        // Whole division picks the phrase and the remainder the beat: j is 9, so it comes at first
        // + 1 phrase + 2 beats. The song gets the four phrases twice over, for two verses.
        var part = new C2_L03_V5
        {
            times = [.. Enumerable.Range(0, 26).Select(i => first + i / 7 * tune.PhraseLength + i % 7 * tune.Beat)],
            song = tune.Music(phrases + phrases, first),
            alphabet = [.. words.Select((word, i) => $"{(char)('a' + i)}, {word}")],
        };
        string[] letters = [.. words.Select((_, i) => $"{(char)('a' + i)}")];
        // x needs a sentence of its own, since the usual one takes the first character of the word
        // and would say "f, f, fox".
        part.alphabet_sounds = Spoken(
            words.Select((word, i) => letters[i] is "x" ? "x, x. The x is in fox!" : $"{word[0]}, {word[0]}, {word}."),
            "mei");
        part.alphaBtns = [.. words.Select((_, i) =>
        {
            // The seven inks come round again, so h has the colour of a.
            var (at, ink) = (At(i), inks[i % 7]);
            var button = new Button();
            // The scene hangs inside a lantern but is laid out around the middle of the stage, so
            // the lantern's own place is taken off again. HangsBetweenLetters finds it by the
            // names "sel" and "plays" and sets its position anew in each frame.
            var lit = Later(Group("sel", 0, 0, 166, 166,
                new Brings { what = seen[i] },
                Named("plays", AsOne(Joke(letters[i]))).At(-at.X, -at.Y)));
            Group(letters[i], at.X, at.Y, 126, 126, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With =
                {
                    new Shape { Color = "#FFF7DC", Bottom = "#FFD98A", Radius = 63, Shadow = 8 },
                    Text(letters[i], 92, 0, 5, 126, 126, ink, weight: 800),
                } }.Fill(),
                // It comes down as large as a house, and whoever begins with it plays there.
                lit);
            // The button is handed back rather than its group. The scene, the mouse and both
            // components reach the whole lantern through the button's Node.
            return button;
        })];
        var singer = Friend("mei", -690, Pose.Cheer, .85f, -420);
        singer.Add(new SingsUnseen());
        // Every letter is placed twice, the second time four phrases later, and each starts by
        // Melody.Overlap before its beat. For z that is phrase "c", note 4. phrases must have at
        // least four characters, because i / 7 goes up to 3.
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(
                    tune.Word("mei", phrases[i / 7], i % 7, letters[i].ToUpperInvariant()),
                    at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("I'm Mouse. k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        // The track finds the mouse by its node name and starts at 1100, where the figure is
        // placed below. It arrives after 1.3 seconds and speaks at 1.4, when it stands still.
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 440))] };
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        // Next is called one second after the last light. The motion lasts a second longer than
        // that, so the cue lies well within it.
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        over.Cues[0].Call.Add(part.Next);
        return Scene(part, [AsOne(Landscape(new(Place.Meadow, Mood.Night), 1.5f, 0, 0), Friend("bear", -80, Pose.Run, .8f, -420), Friend("jun", 560, Pose.Kick, .9f, -420), Calls("There goes the ball! Catch it!", "jun")), .. seen,
            new Node("strings") { With = { new HangsBetweenLetters(), Strings() } }.Fill(), .. part.alphaBtns.Select(b => b.Node),
            new Node("choir") { With =
            {
                new Dancing { beat = tune.Beat, from = first },
                singer,
                new Animator { Motions = [over] },
            } }.Fill(),
            new Node("visitor") { With = { mouse, part.mouseAnim, Friend("mouse", 1100, Pose.Hold, .7f, -370, "🔑") } }.Fill()]);
    }

    /// <summary>
    /// A module initializer runs before other code of the module is used, so "igloo" is painted by
    /// the time Joke asks for it. The joints are cut to the width of the dome, an oval 470 wide and
    /// 620 high around -160: for y = 0 the line lies 120 above that middle and is 470 * sqrt(1 -
    /// (120 / 310)²), about 433, wide. Beyond y = 190 the root would be of a negative number.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintIgloo() => Sprite.Paint("igloo", 512, () => Group("", 0, 0, 512, 512,
        Group("dome", 0, 60, 480, 320, [new Mask(), Oval(0, -160, 470, 620, "#FFFFFF", "#B9DDF5"), .. SideBySide(4, 78).Select(y => Box(0, y - 40, 470 * MathF.Sqrt(1 - MathF.Pow((y + 120) / 310, 2)), 6, 0, "#8CC0E6"))]),
        Box(0, -130, 230, 60, 20, "#EAF6FF", "#A9D2EE"), Oval(0, -40, 210, 240, "#EAF6FF", "#A9D2EE"), Oval(0, -54, 140, 180, "#31517F", "#1E3557")));

    // Bear runs after his ball through the whole alphabet. Whoever sees it may touch it.
    static Node[] Joke(string letter)
    {
        // Places are counted from the middle of the stage, not from the lantern. Letters must be
        // small ones, and whatever has no line of its own gets the zebra.
        return letter switch
        {
            "a" => [L(360, -110, 1250), Pic("🍎", -330, -130, 640), Pic("🐛", -240, 205, 300).Bobs(0, 40, .1f)],
            "b" => [L(150, -110, 1300), Ball(330, 260, 330), Friend("bear", -460, Pose.Run, 1.3f, NearFeet).FacingRight().Feels(Feeling.Shouts)],
            "c" => [L(0, 30, 1700), Ball(200, -105, 190), Pic("cat sleeps", 60, -70, 560)],
            "d" => [L(-480, -60, 1000), Friend("🐕", 200, Pose.Stand, 1.9f, NearFeet), Ball(-90, -330, 230)],
            "e" => [L(-180, -170, 1100), Ball(-190, 165, 210), Friend("🐔", -190, Pose.Sit, .7f, 245), Pic("🥚", 530, -130, 620).Wobbles(12, .1f)],
            "f" => [L(-60, -40, 1250), Stroke("M 0 0 V 300", 8, "#FFFFFF").At(215, 190), Pic("🐟", 215, -170, 430).Wobbles(12, .1f), Friend("bear", -640, Pose.Eyes, 1.2f, NearFeet).Feels(Feeling.Surprised), Ball(640, -130, 200)],
            "g" => [L(-260, 20, 1100), Friend("🐐", 400, Pose.Cheer, 1.65f, NearFeet), Ball(400, 400, 210), Oval(90, -300, 70, 52, inks[6]), Oval(160, -380, 46, 34, inks[6])],
            "h" => [L(-400, -110, 1250), Friend("bear", 380, Pose.Stand, .95f, NearFeet).Feels(Feeling.Surprised), .. Enumerable.Range(0, 2).Select(i => Pic("🎩", 380 + i * 8, 255 + i * 125, 320 - i * 70).Wobbles(i * 3 - 5, .1f)), Ball(-270, 190, 220)],
            "i" => [L(-560, -90, 1250), Friend("bear", 170, Pose.Cheer, 1.1f, 30).Floating().Feels(Feeling.Surprised), Pic("igloo", 170, -95, 840), Friend("🐧", 720, Pose.Hold, 1, NearFeet, "⚽")],
            "j" => [L(-460, 0, 1100), Ball(-475, 362, 290), Friend("bear", 250, Pose.Hold, 1.6f, NearFeet, "jam").Feels(Feeling.Yummy)],
            "k" => [L(360, -100, 1300), Friend("🤴", -330, Pose.Hold, 1.2f, NearFeet, "🔑").FacingRight(), Ball(30, -310, 230)],
            "l" => [L(-480, -100, 1300), Friend("mei", 200, Pose.Eat, 1.6f, NearFeet, "🍋").Feels(Feeling.Sour), Ball(720, -290, 260)],
            "m" => [L(0, -10, 1750), Friend("mouse", -190, Pose.Wave, .75f, NearFeet), Pic("🧀", 190, -310, 240), Ball(190, -110, 190)],
            "n" => [L(-260, -70, 1500), Friend("🐿️", 400, Pose.Hold, 1.9f, NearFeet, "walnut"), Ball(-250, -310, 230)],
            "o" => [L(330, -110, 1250), Friend("🐙", 330, Pose.Cheer, 1.2f, 125), Ball(-30, -310, 230), Friend("bear", -430, Pose.Fly, 1.2f, -320).FacingRight().Wears(Clothes.Bathing)],
            "p" => [L(400, 40, 1050), Pic("🦔", -330, -150, 680), Pic("🍐", -230, 175, 380).Wobbles(9, .1f), Ball(60, -310, 230)],
            "q" => [L(380, 20, 1100), Pic("👑", 370, 350, 280), Friend("👸🏻", -330, Pose.Hold, 1.15f, NearFeet, "⚽").FacingRight()],
            "r" => [L(-430, -90, 1350), Ball(330, -280, 300), Friend("rabbit", 330, Pose.Jump, 1, -180)],
            "s" => [L(-340, -60, 1350), Friend("🐍", 360, Pose.Sit, 1.75f, NearFeet), Ball(285, 290, 230)],
            "t" => [L(110, 85, 800), Pic("🐢", 60, -85, 740), Ball(-150, -5, 180)],
            "u" => [L(-440, -110, 1350), Ball(-440, -70, 210), Friend("bear", 370, Pose.Shelter, 1, NearFeet)],
            "v" => [L(400, -130, 1350), Ball(385, 70, 210), Friend("🐱", -330, Pose.PlayTheViolin, 1.5f, NearFeet)],
            "w" => [Pic("🐳", -300, -80, 920), Pic("💦", -260, 250, 260), Ball(-260, 400, 230), L(500, -90, 1050)],
            "x" => [L(420, -100, 1350), Friend("fox", -330, Pose.Hold, 1.4f, NearFeet, "⚽").FacingRight().Feels(Feeling.Laughs)],
            "y" => [L(-260, 30, 1100), Stroke("M 0 0 V 300", 8, "#FFD166").At(0, 200), Pic("🪀", 0, -150, 400).Wobbles(10, .1f), Ball(-290, 250, 220), Friend("jun", 560, Pose.Cheer, 1.3f, NearFeet)],
            _ => [L(520, -60, 1100), Friend("🦓", -430, Pose.Sleep, 1.5f, NearFeet + 60), Friend("bear", 90, Pose.Hold, 1.1f, NearFeet, "⚽").Feels(Feeling.Asleep)],
        };

        Node L(float x, float y, float size) => Giant(letter, x, y, size);
        static Node Ball(float x, float y, float size) => Figure("⚽", x, y, size);
    }

    const int Row = 13;

    // Two strings of lanterns, which hang through a little.
    static Vector2 At(int letter)
    {
        // Thirteen to a row: m is 12 and ends the upper row, n is 13 and gives row 1, column 0.
        var (row, column) = Math.DivRem(letter, Row);
        var x = -816 + column * 136f;
        // The square of x lifts the ends and leaves the middle low: g hangs at x = 0 and y = 325,
        // a at x = -816 and about 351.
        return new(x, 325 - row * 136 + x * x / 26000);
    }

    /// <summary>
    /// The same curve as in At, 50 higher, so the cord passes behind the upper part of each
    /// lantern. The 136 between the rows and the 26000 have to be changed in both places together.
    /// </summary>
    static IEnumerable<Node> Strings() => Enumerable.Range(0, 2).Select(row =>
        Cord("#C9A56A", 8, Enumerable.Range(0, 21).Select(i => i * 100 - 1000f).Select(x => new Vector2(x, 375 - row * 136 + x * x / 26000))));
}

/// <summary>Strings and lanterns are out of sight while a letter is sung. Later there is room for both.</summary>
public sealed class HangsBetweenLetters : Component
{
    protected override void OnFrame()
    {
        var song = Node.Above<C2_L03_V5>()!;
        // Only a letter lit during the song hides the lanterns. One that is pressed afterwards
        // leaves them in view.
        var isSung = song.isPlaying && song.alphaBtns.Any(letter => letter.Node["sel"].Active);
        Node.Opacity = isSung ? 0 : 1;
        foreach (var letter in song.alphaBtns)
        {
            letter.Interactable = !song.isPlaying;
            // Only "default" fades, not the whole lantern, because "sel" with the letter's scene
            // sits in the same node and would vanish too.
            letter.Node["default"].Opacity = Node.Opacity;
            var plays = letter.Node["sel"]["plays"];
            plays.Scale = Vector2.One * (song.isPlaying ? 1 : .62f);
            // Taking off the lantern's place makes the target count from the middle of the stage.
            // After the song a, at about (-816, 351), gets the offset (866, -536), and its scene
            // stands at (50, -185) in .62 of its size, below the strings.
            plays.LocalPosition = new Vector2(song.isPlaying ? 0 : 50, song.isPlaying ? 0 : -185) - letter.Node.LocalPosition;
        }
    }
}

/// <summary>While a letter is sung, she is seen playing with it.</summary>
public sealed class SingsUnseen : Component
{
    /// <summary>
    /// There is no look at isPlaying here, so she also makes way for a letter that is pressed after
    /// the song.
    /// </summary>
    protected override void OnFrame() => Node.Opacity = Node.Above<C2_L03_V5>()!.alphaBtns.Any(letter => letter.Node["sel"].Active) ? 0 : 1;
}
