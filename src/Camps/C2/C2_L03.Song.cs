/*
 * Builds the alphabet song as a scene and gives it its timing. V5 lines up words, places, times,
 * voices and lanterns by letter number, 0 for a to 25 for z, so these lists must keep the same
 * order and length. The song part runs through the times and switches each lantern between its two
 * looks. HangsBetweenLetters and SingsUnseen read those looks in every frame and hide what would
 * be in the way. A motion without pictures, made from the same times, calls the mouse when the
 * song is over.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All letters hang as lanterns over a meadow, friends sing them round the world, and whoever begins with a letter comes and dances.
public sealed partial class C2_L03
{
    /// <summary>
    /// The order of the steps matters: the times must be in the part before the choir and the
    /// closing motion are worked out from them, and the lanterns must exist before the mouse takes
    /// the node of number 10, the k.
    /// </summary>
    public Node V5()
    {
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
        // Made into an array because the same nodes are used twice, by the lanterns that bring
        // them and by the scene that holds them. The remainders only vary the view: 1.2, 1.3, 1.4
        // in turn, and -100 or 100 sideways.
        Node[] seen = [.. homes.Select((home, i) => Later(Landscape(home, 1.2f + i % 3 * .1f, i % 2 * 200 - 100, 60)))];
        // Seven letters to a phrase, one a beat. The second verse begins a second after the last letter, and with a phrase.
        var (tune, phrases) = (Melody.Named("ring"), "abac");
        // Chosen so that the verse fits Lights, which begins the next verse one second after the
        // last time. The z has number 25, so phrase 3 and beat 4: first + 3 phrases + 4 beats is 4
        // phrases less 1 second. One second later exactly 4 phrases are over, the length of
        // "abac".
        var first = tune.PhraseLength - 4 * tune.Beat - 1;
        var part = new C2_L03_V5
        {
            times = [.. Enumerable.Range(0, 26).Select(i => first + i / 7 * tune.PhraseLength + i % 7 * tune.Beat)],
            song = tune.Music(phrases + phrases, first),
            alphabet = [.. words.Select((word, i) => $"{(char)('a' + i)}, {word}")],
        };
        string[] letters = [.. words.Select((_, i) => $"{(char)('a' + i)}")];
        // The usual line takes its letter from the word, which fails for x, as "fox" would give
        // "f, f, fox". So x gets a line of its own. The number of a line is the number
        // OnClick_Sel_Btn looks up.
        part.alphabet_sounds = Spoken(
            words.Select((word, i) => letters[i] is "x" ? "x, x. The x is in fox!" : $"{word[0]}, {word[0]}, {word}."),
            "mei");
        part.alphaBtns = [.. words.Select((_, i) =>
        {
            // The colours come round again after seven letters, so a and h are alike.
            var (at, ink) = (At(i), inks[i % 7]);
            // Made apart from its node because the list wants the button; the group it is put into
            // is reached later through button.Node.
            var button = new Button();
            // The joke is laid out from the middle of the scene, but hangs below a lantern. Taking
            // away the lantern's place brings it back: a hangs at about (-816, 351), so its joke
            // is moved by (816, -351).
            var lit = Later(Group("sel", 0, 0, 166, 166,
                new Brings { what = seen[i] },
                Named("plays", AsOne(Joke(letters[i]))).At(-at.X, -at.Y)));
            // Select_Alphabet shows child 1 for the lit letter and child 0 for the others, so
            // "default" must stay before "sel". Both names are also looked up by the components
            // below.
            Group(letters[i], at.X, at.Y, 126, 126, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With =
                {
                    new Shape { Color = "#FFF7DC", Bottom = "#FFD98A", Radius = 63, Shadow = 8 },
                    Text(letters[i], 92, 0, 5, 126, 126, ink, weight: 800),
                } }.Fill(),
                // It comes down as large as a house, and whoever begins with it plays there.
                lit);
            return button;
        })];
        var singer = Friend("mei", -690, Pose.Cheer, .85f, -420);
        singer.Add(new SingsUnseen());
        // The syllable is found like the time: k is number 10, so beat 3 of the second phrase,
        // "b". The second verse is sung 4 phrases later, which is also where Lights puts it, and
        // each syllable starts early by the overlap.
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(
                    tune.Word("mei", phrases[i / 7], i % 7, letters[i].ToUpperInvariant()),
                    at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("I'm Mouse. k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 440))] };
        // The mouse stands still from 1.3 on, so it speaks just after it has arrived. K_Play
        // lights the k and at the end hides the whole "visitor" node.
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        // No motion is called "-". The walk is started by Next through PlayFirst, which takes the
        // first motion in the list and doesn't look at this name.
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        // It moves nothing and only counts the time. The last light goes out after 8 phrases, so
        // the cue comes 1 second after that.
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        // Next must be called while isPlaying is still true, that is within the 6 seconds PlaySong
        // waits after the last light. Then it brings the mouse; any later it would finish the
        // part.
        over.Cues[0].Call.Add(part.Next);
        // Strings, choir and visitor have to be below the part, because their components look
        // upwards for it.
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

    /// <summary>
    /// A module initializer runs before other code of the module, so the name is known when the
    /// joke for i asks for "igloo". The dome is a tall oval with its middle on the lower edge of
    /// its group, cut off there by the mask.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintIgloo() => Sprite.Paint("igloo", 512, () => Group("", 0, 0, 512, 512,
        Group("dome", 0, 60, 480, 320, [new Mask(), Oval(0, -160, 470, 620, "#FFFFFF", "#B9DDF5"), .. SideBySide(4, 78).Select(y => Box(0, y - 40, 480, 6, 0, "#8CC0E6"))]),
        Box(0, -130, 230, 60, 20, "#EAF6FF", "#A9D2EE"), Oval(0, -40, 210, 240, "#EAF6FF", "#A9D2EE"), Oval(0, -54, 140, 180, "#31517F", "#1E3557")));

    // Each letter plays with what begins with it: it is a house, a throne, a rod or a bath.
    static Node[] Joke(string letter)
    {
        // The common ground for those who stand beside a letter. Who stands on one has a height of
        // its own, like the rabbit at -70 on its r.
        const float foot = -420;
        // Whatever is not a to y ends in the last case, which is meant for z. Places are counted
        // from the middle of the scene, not from the lantern.
        return letter switch
        {
            "a" => [L(360, -110, 1250), Pic("🍎", -330, -130, 640), Pic("🐛", -240, 205, 300).Floating().Bobs(0, 40, .1f)],
            "b" => [L(150, -110, 1300), Pic("⚽", 330, 260, 330).Floating().Bobs(0, 90, .1f), Friend("jun", -440, Pose.Head, 1.3f, foot).FacingRight().Feels(Feeling.Surprised)],
            "c" => [L(0, 30, 1700), Pic("cat sleeps", 90, -30, 560).Floating(), Pic("💤", 420, 240, 230).Floating()],
            "d" => [Friend("🐕", 130, Pose.Stand, 1.9f, foot), L(-480, -60, 1000)],
            "e" => [L(-120, -100, 1350), Friend("🐔", -130, Pose.Sit, 1, 190).Floating(), Pic("🥚", 560, -130, 620).Wobbles(12, .1f)],
            "f" => [L(-60, -40, 1250), Stroke("M 0 0 V 300", 8, "#FFFFFF").At(215, 190), Pic("🐟", 215, -170, 430).Floating().Wobbles(12, .1f), Friend("🐱", -640, Pose.Eyes, 1.2f, foot).Feels(Feeling.Hungry)],
            "g" => [L(-260, 20, 1100), Friend("🐐", 400, Pose.Cheer, 1.9f, foot), Oval(90, -300, 70, 52, inks[6]), Oval(160, -380, 46, 34, inks[6])],
            "h" => [L(-20, -130, 1250), .. Enumerable.Range(0, 3).Select(i => Pic("🎩", 110 + i * 12, 210 + i * 105, 330 - i * 40).Floating().Wobbles(i * 3 - 5, .1f))],
            "i" => [L(-420, -90, 1250), Pic("woolly-hat", -440, 350, 270).Floating(), Pic("igloo", 300, -130, 800), Friend("🐧", 300, Pose.Wave, .8f, foot)],
            "j" => [L(-460, 0, 1100), Friend("bear", 250, Pose.Hold, 1.6f, foot, "jam").Feels(Feeling.Yummy)],
            "k" => [L(360, -100, 1300), Friend("🤴", -330, Pose.Hold, 1.2f, foot, "🔑").FacingRight()],
            "l" => [L(-480, -100, 1300), Friend("mei", 250, Pose.Eat, 1.6f, foot, "🍋").Feels(Feeling.Sour)],
            "m" => [L(0, -10, 1750), Friend("mouse", -190, Pose.Wave, .75f, foot), Pic("🧀", 200, -310, 240)],
            "n" => [L(0, -10, 1750), Friend("🐿️", 0, Pose.Hold, .9f, foot, "walnut")],
            "o" => [L(0, -110, 1200), Friend("🐙", 0, Pose.Cheer, 1.2f, 110).Floating(), Pic("🐠", 10, -110, 130).Floating()],
            "p" => [L(360, 40, 1050), Pic("🦔", -330, -170, 620), Pic("🍐", -280, 200, 420).Floating().Wobbles(9, .1f)],
            "q" => [L(380, 20, 1100), Pic("👑", 370, 350, 280).Floating(), Friend("👸🏻", -330, Pose.Wave, 1.15f, foot).FacingRight()],
            "r" => [L(0, -190, 820), Friend("rabbit", 30, Pose.Jump, .9f, -70).Floating()],
            "s" => [L(-340, -60, 1350), Friend("🐍", 360, Pose.Sit, 1.9f, foot), Pic("❤️", 40, 300, 240).Floating().Bobs(0, 40, .1f)],
            "t" => [L(40, 70, 750), Pic("🐢", 0, -95, 700)],
            "u" => [L(-200, -130, 1250), Pic("☂️", -215, 280, 640).Floating(), Friend("🦆", 500, Pose.Cheer, 1.3f, foot)],
            "v" => [L(400, -100, 1250), Friend("🐱", -330, Pose.PlayTheViolin, 1.6f, foot), Pic("🎶", 130, 330, 230).Floating()],
            "w" => [Pic("🐳", -240, -120, 900), L(420, -20, 1050)],
            "x" => [L(360, -100, 1350), Friend("fox", -330, Pose.Cheer, 1.4f, foot)],
            "y" => [L(-260, 30, 1100), Stroke("M 0 0 V 300", 8, "#FFD166").At(0, 200), Pic("🪀", 0, -150, 400).Floating().Wobbles(10, .1f), Friend("jun", 560, Pose.Cheer, 1.3f, foot)],
            _ => [L(330, -100, 1300), Friend("🦓", -330, Pose.Sleep, 1.7f, foot + 60), Pic("💤", -40, 260, 280).Floating()],
        };

        Node L(float x, float y, float size) => Giant(letter, x, y, size);
    }

    /// <summary>
    /// Two rows of 13 hold the 26 letters; Strings draws two cords to match.
    /// </summary>
    const int Row = 13;

    // Two strings of lanterns, which hang through a little.
    static Vector2 At(int letter)
    {
        var (row, column) = Math.DivRem(letter, Row);
        // Twelve steps of 136 make 1632, so the row reaches from -816 to 816 and its middle is at
        // 0.
        var x = -816 + column * 136f;
        // The square of x lifts the ends by about 26. For t, number 19, row 1 and column 6 give
        // (0, 189); for n, at the left end of that row, it is about (-816, 215).
        return new(x, 325 - row * 136 + x * x / 26000);
    }

    /// <summary>
    /// The same curve as in At, but 50 higher, so that it passes through the upper part of the
    /// lanterns. Row distance and bend must be changed in both places together.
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
        // Between the verses no letter is lit, so strings and lanterns come back for that second.
        var isSung = song.isPlaying && song.alphaBtns.Any(letter => letter.Node["sel"].Active);
        Node.Opacity = isSung ? 0 : 1;
        foreach (var letter in song.alphaBtns)
        {
            letter.Interactable = !song.isPlaying;
            // The lanterns are no children of this node, so its opacity doesn't reach them. Only
            // the plain look fades, and the lit one stays.
            letter.Node["default"].Opacity = Node.Opacity;
            var plays = letter.Node["sel"]["plays"];
            plays.Scale = Vector2.One * (song.isPlaying ? 1 : .62f);
            // The lantern's place is taken away as in V5, which keeps the joke in the middle
            // during the song. Afterwards it is smaller and sits at (50, -185), below both rows.
            plays.LocalPosition = new Vector2(song.isPlaying ? 0 : 50, song.isPlaying ? 0 : -185) - letter.Node.LocalPosition;
        }
    }
}

/// <summary>While a letter is sung, she is seen playing with it.</summary>
public sealed class SingsUnseen : Component
{
    /// <summary>
    /// Unlike the strings, she doesn't ask whether the song is playing, so she is also away when
    /// the child touches a letter or the mouse lights the k.
    /// </summary>
    protected override void OnFrame() => Node.Opacity = Node.Above<C2_L03_V5>()!.alphaBtns.Any(letter => letter.Node["sel"].Active) ? 0 : 1;
}
