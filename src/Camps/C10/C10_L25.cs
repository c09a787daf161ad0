/*
 * Puts together a test in ten parts with two closing pages, and draws the pictures and places that
 * its parts share. Each part keeps its questions in a table called asked, in the order they come,
 * and turns it into lists with the same numbering. Clues and Plans go through OneOfThree and
 * ThenSays to a SeenThenTold, which shows the result and then has a line about it. OnGuard fills a
 * C10_L25_V4 itself, with two rows of words and two gaps in each sentence. The bitten moon and the
 * cousin's photo are registered by name when the module loads, before the pages ask for them.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 10: somebody is eating the moon. Fox the detective looks for clues, and follows them up to it.</summary>
public sealed partial class C10_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 10 test", "🏆");

    public override string[] Hosts => ["fox"];

    /// <summary>
    /// Paint registers the drawing under this name and Pic looks for it by the same one, so use the
    /// constant and not the text. Each hole in the drawing is x, y and width; its height is .9 of
    /// that, so 110 wide is 99 high.
    /// </summary>
    const string Moon = "bitten moon";

    // It's made of cheese, as everybody knows.
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Moon, () =>
    [
        Cut("M 120 -230 A 260 260 0 1 0 250 70 A 90 90 0 0 1 130 -20 A 110 110 0 0 1 120 -230 Z", 10, "#FFE58A", "#F5BE45"),
        .. new[] { (-120, 110, 110), (20, -130, 90), (-40, 10, 60), (-160, -60, 70), (110, -110, 56), (-20, 190, 60) }
            .Select(hole => Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .9f, "#E0A030", "#F0B840")),
    ]);

    /// <summary>
    /// The inner box is 70 smaller both ways, which leaves a frame of 35 all round. This needs
    /// nothing from Paint, so it doesn't matter which of the two runs first.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintCousin() => Sprite.Paint(Cousin, () =>
    [
        Box(0, 0, 480, 540, 24, "#F2C14E", "#C98F2B"), Box(0, 0, 410, 470, 8, "#DDF4FF", "#8FD3F5"),
        Pic(Doing("rabbit", Pose.Cheer), 0, -10, 440),
    ]);

    /// <summary>
    /// Can be held like any other picture, since it is passed as a name just as an emoji is.
    /// </summary>
    const string Cousin = "photo of Rabbit's cousin";

    static Backdrop Night(Place place) => new(place, Mood.Night);

    /// <summary>
    /// The parts are handed over as methods, without brackets, so this list itself builds none of
    /// them. The closing pages belong in this order: the mouse owns up beside the bitten moon, and
    /// only then is it full again.
    /// </summary>
    public Node V0() => Test(
            Clues,
            Plans,
            OnGuard,
            InFourSteps,
            UpsideDown,
            Planets,
            Orchestra,
            Riddles,
            MoonShop,
            OfOneKind)
        .Ends(
            ("mouse happy", "I didn't eat the moon! I only ate the holes.", Page(Place.Space,
                Sky(),
                Pic(Moon, 160, -60, 900),
                Friend("mouse", -330, Pose.Eat, 1.5f, -430, "🧀").Round(1).Feels(Feeling.Yummy))),
            ("fox surprised", "It's growing again! So who ate it? I give up!", Page(Night(Place.Hills),
                Pic("soft light", 330, 200, 900),
                Pic("🌕", 330, 200, 330).Grows(1.5f, .2f, 1.4f),
                Friend("fox", -430, Pose.Shrug, 1.4f, -430))));

    /// <summary>
    /// Raised lifts its ground with a positive y, so -480 here lowers the landscape.
    /// </summary>
    static Node Sky() => Landscape(Place.Space, 1.9f, 0, -480);

    // The thief is never far away.
    static Node Tail(float x, float y) => Stroke("M 0 0 C 150 -10 30 -150 190 -170", 26, "#F7B3C8", "#E58BA8").At(x, y);

    /// <summary>A place whose ground is raised, so that there is room below for what is touched.</summary>
    static Node Raised(Backdrop place) => Landscape(place, 1.55f, 0, 290);

    /// <summary>Each question has a page of its own, and leads to another one, about which somebody has something to say.</summary>
    static Node ThenSays(string who, params IReadOnlyList<(string Line, string Answer, string Told, Node Page)> asked) =>
        new SeenThenTold { contentList2 = [.. asked.Select(a => a.Told)], clipList2 = [.. asked.Select(a => Spoken(a.Told, who))] }.LooksOn([.. asked.Select(a => (a.Line, a.Answer, a.Page))]);

    /// <summary>Three to choose from stand side by side.</summary>
    static Node OneOfThree(Func<string, Node> look, params IReadOnlyList<(string Line, Backdrop Where, string[] There, string Answer, string Told, Node Then)> asked) =>
        ThenSays("fox", [.. asked.Select(a => (a.Line, a.Answer, a.Told, AsOne(
        [
            Landscape(a.Where, 1.35f, 0, 60),
            .. a.There.Zip(SideBySide(3, 610), (one, x) => Playing(one, x, -20, 560, 720, look(one).At(x, 0), look(one).At(x, 0))),
            LeadsTo(a.Then),
        ])))]);

    // Fox's lamp shines on all that he finds. He only doesn't see who is behind him.
    static Node Clues()
    {
        // The light comes first and the clue's own nodes follow it. The cast in the first arm
        // gives the switch its type: the other lists have none of their own, and it couldn't be
        // spread without one. Any name without an arm gets the toolbox, so a new clue needs an arm
        // spelt just as in the questions.
        static Node Clue(string name) => AsOne([Pic("soft light", 0, -80, 900), .. name switch
        {
            "footprint" => (Node[])[Stone(-30, -135, .6f), Stone(110, -205, .8f), Stone(-70, -305, 1.1f)],
            // On the window of a shed.
            "fingerprint" => [Box(0, -60, 480, 580, 12, "#B98552", "#8A5A3C"), Cut("M -300 -210 L 0 -390 L 300 -210 Z", 10, "#E8574F", "#B83A3A"),
                Pic("scenery/window", 0, -50, 440).Shining(), Pic("fingerprint", 0, -55, 280).Shining()],
            "cape" => [Post(-250), Post(250), Stroke("M -250 -300 Q 0 -260 250 -300", 12, "#E9E2F5"), Pic("cape", 0, 40, 480).Shining()],
            "wig" => [Pic("🪨", 0, -150, 480).Shining(), Pic("wig curly #C9744F", 0, -80, 600).Shining()],
            "hand saw" => [Oval(0, -345, 460, 60, "#F2D6A2"), Plank(-150, -310, 300, 70), Plank(170, -310, 270, 70), Plank(-130, -245, 250, 62), Pic("🪚", 40, -120, 440).Shining()],
            _ => [Pic("🧰", 0, -180, 400).Shining()],
        }]);
        // A wet paw shines on it.
        static Node Stone(float x, float y, float size) => AsOne(
        [
            Oval(0, 0, 370, 150, "#9A8FBF", "#54497F"),
            .. new[] { (0, -22, 130), (-82, 8, 50), (-32, 36, 54), (32, 36, 54), (82, 8, 50) }.Select(toe => Oval(toe.Item1, toe.Item2, toe.Item3, toe.Item3 * .56f, "#F4FDFF", "#7CD0F8").Shining()),
        ]).Sized(size).At(x, y);
        // 660 high around -20, a post reaches from -350 up to 310. In a path y runs downwards, so
        // the line with its ends at -300 hangs at 300, just below the tops. Move the posts and the
        // line has to follow.
        static Node Post(float x) => Box(x, -20, 30, 660, 12, "#B98552", "#8A5A3C");
        // Clue is passed as a method because OneOfThree calls it twice for each thing, and each
        // call must build new nodes. Every question names three things, one of them the answer.
        // There are only three places side by side, so a fourth would be left out without a word.
        return OneOfThree(Clue,
                ("Who was here with wet feet?", Night(Place.Garden), ["toolbox", "footprint", "cape"], "footprint", "They're very small feet!", View(Night(Place.Garden), 1.6f, 0, 90,
                    Friend("fox", -430, Pose.Hold, 1.4f, -430, "🔍", "spy's hat"),
                    Stone(20, -340, .8f), Stone(270, -270, .66f), Stone(430, -350, .6f),
                    Friend("mouse", 660, Pose.Hush, 1.1f, -400))),
                ("Look at the glass! Somebody touched it.", Night(Place.Park), ["fingerprint", "hand saw", "footprint"], "fingerprint", "Oh no! That was my own finger.", View(Night(Place.Park), 1.6f, 0, 90,
                    Friend("fox", -430, Pose.Shrug, 1.4f, -430, wears: "spy's hat").Feels(Feeling.Shy),
                    Pic("fingerprint", 360, 0, 700).Floating().Shining())),
                ("Somebody cut boards here. What did the thief use?", Night(Place.Forest), ["wig", "fingerprint", "hand saw"], "hand saw", "And what are the boards for? A ladder!", View(Night(Place.Forest), 1.6f, 0, 90,
                    Friend("fox", -430, Pose.PointUp, 1.4f, -430, wears: "spy's hat"),
                    Pic("🪜", 330, -20, 860))),
                ("It flies behind you when you run.", Night(Place.Street), ["hand saw", "cape", "wig"], "cape", "Look, a bird! Or is it a plane?", View(Night(Place.Hills), 1.6f, 0, 90,
                    Friend("fox", -560, Pose.PointUp, 1.2f, -430, wears: "spy's hat"),
                    Pic(Moon, 400, 130, 640),
                    AsOne(Pic("cape", 130, 0, 400).Turned(-70), Friend("mouse", 260, Pose.Fly, 1.2f, -150).FacingRight().Floating()).Moves(120, 0, .1f, 1.6f))),
                ("This isn't real hair. You can take it off.", Night(Place.CampSite), ["wig", "toolbox", "footprint"], "wig", "Good evening, madam! Have you seen a thief?", View(Night(Place.Street), 1.6f, 0, 90,
                    Friend("fox", -600, Pose.Bow, 1.3f, -410, wears: "spy's hat").FacingRight(),
                    Friend("mouse", 400, Pose.Stand, 1.7f, -410).OnFace(Pic("wig curly #C9744F", 0, 0, 0), .12f, 2))))
            .Opens(
                ("fox surprised", "Look at the moon! Somebody has taken a bite!", Page(Night(Place.Hills),
                    Pic("soft light", 330, 130, 900),
                    Pic(Moon, 330, 130, 560),
                    Friend("fox", -430, Pose.PointUp, 1.4f, -430))),
                ("fox proud", "This is a case for me. Let's look for clues!", Page(Night(Place.Street),
                    Friend("fox", -60, Pose.Hold, 1.6f, -500, "🔍", "spy's hat"))));
    }

    // Everybody has packed for tonight. What they hold tells what they're going to do, and somebody comes along in secret.
    static Node Plans()
    {
        // Where the packed ones stand. Bear's boots are reckoned from it, at -315, so they stay on
        // his feet when it changes.
        const float feet = -365;
        // What is held is the clue to the answer. The result pages of Bear and Jun and the opening
        // use these figures too, so they look the same there as on the cards. Rabbit has no arm of
        // her own: whoever isn't named above holds the photo.
        static Node Packed(string who) => who switch
        {
            "bear" => AsOne(Friend(who, 0, Pose.Hold, 1.28f, feet, "🗺️"), Pic("🥾", -150, feet + 50, 225).Mirrored(), Pic("🥾", 32, feet + 50, 225).Mirrored()),
            "jun" => Friend(who, 0, Pose.Hold, 1.42f, feet, "🤿"),
            "panda" => Friend(who, 0, Pose.Hold, 1.2f, feet, "🥟", "cooks-hat"),
            "mei" => Friend(who, 0, Pose.Hold, 1.42f, feet, "pillow"),
            _ => Friend(who, 0, Pose.Hold, 1.2f, feet, Cousin),
        };
        // The extra AsOne lets OneOfThree move the wrapper with At, while the figure inside keeps
        // its feet where they are. AskedBy names one speaker for each question, in order; the last
        // is Rabbit, because that line says "my cousin". A new question needs a speaker there as
        // well.
        return OneOfThree(who => AsOne(Packed(who)),
                ("Boots and a map! Who is going to go hiking?", new(Place.Park, Mood.Evening), ["mei", "bear", "jun"], "bear", "Bear is going to go hiking. His bag is heavy!", View(Place.Mountains, Mood.Evening, 1.4f, 0, 60,
                    AsOne(Packed("bear")).At(-330, -10),
                    Tail(560, 30), Pic("🎒", 430, -110, 640))),
                ("Who is going to fly to the sea? He needs his snorkel.", new(Place.Airport), ["jun", "panda", "rabbit"], "jun", "Jun is going to see the fish. Who's in his suitcase?", View(Place.Beach, 1.4f, 0, 60,
                    AsOne(Packed("jun")).At(-330, -10),
                    Tail(560, -210), Pic("🧳", 430, -150, 560))),
                ("Who is going to make dumplings? He has a cook's hat.", new(Place.Market, Mood.Evening), ["bear", "mei", "panda"], "panda", "The dough is ready, but one dumpling is running away!", View(Place.Kitchen, Mood.Evening, 1.4f, 0, 60,
                    Friend("panda", -430, Pose.Hold, 1.3f, -400, "dough", "cooks-hat").Feels(Feeling.Surprised),
                    AsOne(Tail(560, -200), Pic("🥟", 400, -220, 480)).Moves(200, 0, .5f, 1.6f))),
                ("Who is going to have a sleepover? She needs her pillow.", Night(Place.Street), ["rabbit", "mei", "bear"], "mei", "Mei is going to have a sleepover, but no sleep!", View(Night(Place.Bedroom), 1.4f, 0, 60,
                    Friend("mei", -430, Pose.Laugh, 1.5f, -400),
                    Friend("fox", 460, Pose.Fall, 1.2f, -400), Pic("pillow", 200, 100, 420))),
                ("This is a photo of my cousin. I'm going to visit her!", Night(Place.Station), ["panda", "jun", "rabbit"], "rabbit", "Rabbit is on the train. And who is that behind her?", View(Night(Place.Station), 1.4f, 0, 60,
                    Box(0, 40, 2100, 840, 0, "#E8574F", "#C23B3B"), Box(0, -310, 2100, 50, 0, "#FFF3DC"),
                    Window(-330, 1000, Friend("rabbit", 0, Pose.Hold, 1.55f, -540, Cousin)),
                    Window(600, 560, Friend("mouse", 0, Pose.Stand, 2, -1020)))))
            .AskedBy("fox", "fox", "fox", "fox", "rabbit")
            .Opens(("fox happy", "Good evening! What are you all going to do tonight?", Page(Place.Street, Mood.Evening,
                Friend("fox", -500, Pose.Ask, 1.35f, -400, wears: "spy's hat"),
                AsOne(Packed("bear")).At(130, 0), AsOne(Packed("rabbit")).At(660, 0))));

        // A small evening page in a frame, laid over the red side of the train. The windows reach
        // from -830 to 170 and from 320 to 880, which leaves 150 of wall between them. The mouse
        // is placed so low, at -1020, that the frame cuts off its lower part.
        static Node Window(float x, float width, Node who) => Framed(Page(Place.Bus, Mood.Evening, who.Meant()), x, 90, width, 620);
    }

    // Two words are missing in each sentence of Fox's plan. When it is whole, it happens.
    static Node OnGuard()
    {
        (string Sentence, Place Where, Node About, Node Then)[] asked =
        [
            ("Soon the moon [will] be a [banana].", Place.Hills, AsOne(Pic(Moon, 260, 190, 480), Friend("🐒", -330, Pose.Point, 1, -30).Feels(Feeling.Hungry)), Page(Night(Place.Hills),
                Pic("🍌", 130, 170, 560).Comes(.2f),
                Friend("🐒", -560, Pose.Jump, 1.2f, -400).Feels(Feeling.Hungry))),
            ("Bear isn't tired at all. He [won't] fall [asleep].", Place.CampSite, Friend("bear", -60, Pose.Hold, .72f, -30, "🔦").Feels(Feeling.Surprised), Page(Night(Place.Garden),
                Friend("bear", -60, Pose.Hold, 1.4f, -430, "🔦").Feels(Feeling.Surprised).Feels(Feeling.Asleep, 3),
                Pic("💤", 330, 250, 260).Comes(3.2f))),
            ("Quick, hide! He [won't] see us behind this [bush].", Place.Forest, AsOne(Near("bush", 260, 110, 760), Friend("rabbit", -430, Pose.Hush, .78f, -30)), Page(Night(Place.Forest),
                Friend("fox", -260, Pose.Hush, 1.4f, -360),
                Friend("rabbit", 200, Pose.Hush, 1.4f, -360),
                Near("bush", -30, -330, 1150))),
            ("Oh no, Bear! The thief [will] climb up this [ladder].", Place.Street, AsOne(Friend("bear", -400, Pose.SitOnTheGround, .85f, -30).Feels(Feeling.Asleep), Pic("🪜", 60, 200, 520), Pic(Moon, 430, 260, 300)), Page(Night(Place.Hills),
                Pic(Moon, 400, 130, 560),
                Friend("mouse", 60, Pose.Climb, 1.2f, -330).FacingRight())),
            ("Stop him! Owl [will] blow the [trumpet].", Place.Castle, AsOne(Friend("owl", -230, Pose.Stand, .85f, -30), Pic("🎺", 260, 120, 380)), Page(Night(Place.Garden),
                Friend("owl", -330, Pose.PlayTheTrumpet, 1.4f, -430),
                Pic("🎶", 130, 200, 330).Comes(.2f),
                Friend("bear", 560, Pose.Jump, 1.2f, -430).Feels(Feeling.Surprised))),
        ];
        // Each word in brackets above must stand here letter for letter, the first of a sentence
        // in first and the other in second, or there is no card to fill its gap. "will" and
        // "won't" serve several questions.
        string[] first = ["will", "won't"], second = ["ladder", "asleep", "trumpet", "banana", "bush"];
        // The words in brackets, in reading order: "will" and "banana" for the first sentence.
        // There must be two in each, as the part knows just two gaps.
        string[][] missing = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        // The sentence without its brackets, to be heard when both gaps are filled.
        string[] whole = [.. asked.Select(a => SentenceScenes.Whole(a.Sentence))];
        // Made before the cards, since they call its OnCardClick. The rows, the card list and the
        // gaps are added further down, and Lacks reports it if there aren't two rows or if a
        // question has no gaps.
        var part = new C10_L25_V4
        {
            m_Answer = [.. missing.Select(words => string.Join(',', words))],
            contentList2 = whole,
            clipList2 = Spoken(whole),
        };
        // The step is 24 more than the width, which is the space between cards. Five of 345 take
        // 1821 in all and so fit on the plank of 1980; a sixth would not.
        Node Words(string[] words, float width) => Group("words", 0, 0, 0, 0, words.Zip(SideBySide(words.Length, width + 24),
            (word, x) => WordCard(word, width, 112, x, -334).Calls(part.OnCardClick)));
        // Both rows lie in the same spot, and the part shows the one whose number is that of the
        // gap being asked for. So the row for the first gap must come first. All questions share
        // these seven cards.
        part._buttonGroup = [Words(first, 560), Later(Words(second, 345))];
        part.CardList = [.. part._buttonGroup.SelectMany(group => group.Children)];
        // ToArray is needed: the body also adds each question's gaps to the part, so it must run
        // once, now and in order. The sentence is cut after its first full stop or exclamation
        // mark, unless that is its last character. "Quick, hide! He [won't] see us behind this
        // [bush]." keeps what follows "hide!", while the one about the banana stays whole. Both
        // brackets must therefore come after the cut.
        var pages = asked.Zip(missing, (a, words) =>
        {
            // What goes before it is only heard.
            var sentence = Gapped(a.Sentence[(a.Sentence.IndexOfAny(['.', '!']) is var end && end < a.Sentence.Length - 1 ? end + 1 : 0)..], 62, 270, 1800).At(0, -212);
            // Gaps are found by their name and paired with the words by order, so the first gap
            // gets "will" or "won't". The names "rect" and "right" are those the part looks up.
            // The frame is 14 larger than the gap, 7 on each side, and isn't touchable, so it
            // takes no taps.
            Node[] gaps = [.. sentence.Children.Where(c => c.Name == "gap")];
            foreach (var (gap, word) in gaps.Zip(words))
                gap.With(
                    Later("rect",
                        Group("", 0, 0,
                            gap.Width + 14, gap.Height + 14,
                            new Shape { Color = Color.Clear, Radius = 34, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                    Later("right", Text(word, 62, 0, 0, gap.Width, color: Color.Green.Darker(.3f), weight: 800)));
            (part._firstInput, part._secondInput) = ([.. part._firstInput, gaps[0]], [.. part._secondInput, gaps[1]]);
            // The view is 810 high around 135, so its mask ends the enlarged landscape at -270.
            // The paper reaches down to -268 and the plank up to -260, which hides that edge.
            return Group("question", 0, 0, World.Width, World.Height, Group("view", 0, 135, World.Width, 810, new Mask(), Landscape(Night(a.Where), 1.5f, 0, 85)),
                AsOne(a.About).Sized(1.3f).At(0, -113), Panel("paper", 0, -212, 1500, 112, "#FFFDF5"), sentence, Later("then", a.Then));
        }).ToArray();
        // The sentence stands on its paper: here it is heard with short silences.
        string[] heard = [.. asked.Zip(missing,
            (a, words) => words.Aggregate(a.Sentence,
                (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal)).Replace("….", "…", StringComparison.Ordinal))];
        // The plank and the two rows stand outside the pages because every question uses them.
        // What is heard has "…" for each gap, and a full stop right after one is dropped: "Soon
        // the moon … be a …".
        return On(Place.Garden, Asked(part, heard, [Plank(0, -405, 1980, 290), .. part._buttonGroup, Own(part, pages)]))
            .Opens(("fox happy", "This is my plan for tonight! Two words are missing.", Page(Night(Place.Garden),
                Friend("fox", -430, Pose.Explain, 1.4f, -430, wears: "spy's hat"),
                Friend("bear", 130, Pose.Stand, 1.3f, -430),
                Friend("rabbit", 600, Pose.Listen, 1.3f, -430))));
    }
}
