/*
 * Builds three activities as trees of nodes: a search by torchlight, a quiz about what makes a
 * sound, and a phone call told picture by picture. V3 and V5 fill a ready-made search and a
 * TalkPart, while V4 fills a C1_L16_V4 with lists that must agree by index. The pages of V4 hold
 * empty places named "for" somebody; InPages sets the cast on the first page, and later TurnTo
 * moves whoever has a place on the page that opens. The methods build and wire up, but play is led
 * by the parts, so whatever a part needs must be set before its scene is returned.
 */
namespace Kestova.Camps;

// Sounds by night, at sea and on the phone.
public sealed partial class C1_L16
{
    /// <summary>
    /// Four names tie the lists together: "drum", "bird", "talk" and "listen" stand in found and
    /// again in Placed, so a new name has to go into both. Each Near page is built once and used
    /// twice, by the ComesAlive beside its lanterns and as a hidden piece on top of the search.
    /// </summary>
    public Node V3()
    {
        (string Who, Node Lanterns, Node Near)[] found =
        [
            ("drum", AsOne(Lantern(150, 235), Lantern(-160, 300)), Page(Place.River, Mood.Night,
                Pic("soft light", 0, 60, 1500),
                Friend("bear", 0, Pose.Drum, 1.15f, -250).Feels(Feeling.Happy).Sounds(drum, .1f),
                Pic("scenery/bridge", 0, -360, 1500))),
            ("bird", AsOne(Lantern(-330, 330), Lantern(-120, 420)), Page(Place.Hills, Mood.Night,
                Pic("🌕", 150, 90, 760),
                AtNight("wood", 0, -380, 1960, 560),
                Stroke("M -1000 300 Q -500 90 -100 200 T 620 240", 60, "#6B4A3A", "#4A3230"),
                Pic(Bird, 130, -10, 520).Turns(-6, .2f, .3f).Turns(6, .6f, .3f).Sounds(bird, .1f),
                AtNight("crown", -860, 60, 1000, 900))),
            ("talk", AsOne(Lantern(35, 240), Lantern(170, 240)), Page(Place.Island, Mood.Night,
                Flat("sea", 0, -500, 1960, 1000, "#3D86D0", 0),
                InABoat(60, -220, 1.6f,
                    Friend("🐸", 170, Pose.Sit, .55f, -100).Feels(Feeling.Asleep),
                    Friend("grandma", -70, Pose.Phone, .82f, -190)),
                Saying(-530, 230, 1, Pic("🐈", -100, 0, 200), Pic("🧶", 90, -10, 170)))),
            ("listen", AsOne(Lantern(-190, 440), Lantern(-50, 610)), Page(Place.River, Mood.Night,
                InABoat(-160, -80, .5f, Friend("grandma", 0, Pose.Phone, .95f, -190)),
                Waves(20, 30, 1).Sized(1.2f),
                Friend("mouse", 500, Pose.Listen, 1.8f, -620),
                AtNight("reeds", 200, -390, 420, 520),
                AtNight("reeds", 800, -330, 520, 640))),
        ];
        // InTheLight gets the lanterns together with a ComesAlive that merely points to the Near
        // page. The page itself gets its place in the tree in the loop at the end.
        // WithEachQuestion has four landscapes, one for each of the four words, with the moon at x
        // -300, -130, 220 and 330.
        var search = SearchWithTorch(Words[..4], Place.River)
            .Placed(("drum", -650, 10, 580), ("bird", 690, 240, 520), ("talk", -60, 60, 620), ("listen", 500, -170, 520))
            .InTheLight([.. found.Select(f => (f.Who, AsOne(f.Lanterns, new ComesAlive { Does = f.Near })))])
            .Lying(AsOne(
                // With each question they are further down the river, and the moon has moved on.
                WithEachQuestion(new[] { (Place.River, -300f), (Place.Castle, -130), (Place.CampSite, 220), (Place.Mountains, 330) }.Select(at => AsOne(
                    Landscape(new(at.Item1, Mood.Night)), Pic("soft light", at.Item2, 370, 560), Pic("🌕", at.Item2, 370, 230), AtNight("river", 0, -230, 1960, 280)))),
                AtNight("crown", 960, 180, 560, 500), Stroke("M 1000 -60 Q 760 -10 520 -16", 46, "#6B4A3A", "#4A3230")));
        // These are added after the search was laid out, so they stand in front of what is sought
        // and can hide a part of it. The boat has nobody aboard: without further arguments InABoat
        // draws just the hull and the swell.
        Node[] before = [Pic("scenery/bridge", -650, -300, 860).Floating(), InABoat(-60, -200, 1.05f), AtNight("reeds", 330, -330, 260, 320), AtNight("reeds", 700, -330, 240, 300)];
        // The order of the Concat is the order of drawing: first bridge, boat and reeds, then the
        // near pages, which have to cover them. Touchable goes off, or these large pieces would
        // catch the taps meant for the search. The Select is lazy, but it is walked through once,
        // so each page gets its Leaves once.
        foreach (var piece in before.Concat(found.Select(f => Later(f.Near.Leaves(3.3f))))) search.Add(piece).Touchable = false;
        return search;
    }

    /// <summary>A piece of scenery that nobody has lit.</summary>
    static Node AtNight(string piece, float x, float y, float width, float height) =>
        Group(piece, x, y, width, height, new Picture($"scenery/{piece}") { Color = "#7F93D8", KeepAspect = false, Touchable = false });

    /// <summary>Who is aboard is seen from the waist up.</summary>
    static Node InABoat(float x, float y, float size, params IEnumerable<Node> aboard) => Group("boat", x, y, 0, 0,
    [
        .. aboard,
        Cut("M -270 -60 C -250 50 -190 120 -110 120 H 110 C 190 120 250 50 270 -60 C 150 -20 -150 -20 -270 -60 Z", 6, "#D98E57", "#A8623A"),
        Pic("scenery/swell", 0, -120, 700),
    ]).Sized(size);

    /// <summary>
    /// It starts low, at height -60, and rises to y: Lantern(150, 235) goes from (150, -60) up to
    /// (150, 235). The group moves, so the light and the lantern in it stay together.
    /// </summary>
    static Node Lantern(float x, float y) => Group("lantern", x, -60, 0, 0, Pic("soft light", 0, 0, 200), Pic("🏮", 0, 0, 100)).Moves(x, y, 0, 1.8f);

    /// <summary>
    /// Things, itemsList and voyage have six entries each in the same order, for C1_L16_V4 uses one
    /// number for the question, the card, the spot and the page. A new sound needs an entry in all
    /// three, and the pages need a place for whoever shall be seen on them.
    /// </summary>
    public Node V4()
    {
        // What isn't set here counts, too: tutorialIdx stays 0, so the demonstration taps the
        // bell, and needRepeatTutorial stays true, so QuestionCount is all six problems. During
        // the demonstration the text of guessText is shown while the bell itself is heard instead
        // of the spoken question.
        var part = new C1_L16_V4
        {
            isTutorial = true,
            needRepeatGuessQuestion = true,
            guessText = "Listen! What's that?",
            guessclip = Spoken("Listen! What's that?"),
            guessTutorialClip = bell,
            loopAudio = new Speaker { Loop = true, Volume = .6f },
        };
        (string Name, Clip Sound, string Says)[] things =
        [
            ("a bell", bell, "ding, ding"),
            ("a drum", drum, "boom, boom"),
            ("a phone", phone, "ring, ring"),
            ("the rain", rain, "drip, drop"),
            ("a clock", clock, "tick, tock"),
            ("a cow", Spoken("Moo! Moo!", "bear"), "moo"),
        ];
        // A question carries just its sound. Its words are the same each time and come from
        // guessText, and PlayLoopSound takes _questionAudio for the speaker that loops until a tap
        // stops it.
        part.problems = [.. things.Select(t => new Question { _questionAudio = t.Sound })];
        // Card k is read when thing k is tapped, whatever the question is. So the wrong answer
        // tells how the tapped thing sounds and doesn't give away the one that is sought.
        part.cards = [.. things.Select(t =>
        {
            var (right, name, wrong) = ($"Yes! I can hear {t.Name}.", $"{char.ToUpperInvariant(t.Name[0])}{t.Name[1..]}!", $"No, {t.Name} goes {t.Says}.");
            // Text and clip are made from the same string, so what is read is what is heard.
            // ClickRight plays _audio in the demonstration only; later it shows _description
            // silently once 1.5 seconds of the praise have passed, and waits for the rest of it,
            // but at least one second.
            return new Card
            {
                _rightdescription = right,
                _rightaudio = Spoken(right),
                _description = name,
                _audio = Spoken(name),
                _wrongdescription = wrong,
                _wrongaudio = Spoken(wrong),
            };
        })];
        // What is found does something, and goes on with it.
        part.itemsList =
        [
            // Mouse is its tongue.
            Spot("bell", 0, 0, 230, 260,
                Pic(TheBell, 0, 0, 230),
                Ringing(AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -285).Feels(Feeling.Laughs), Pic(TheBell, 0, 0, 230)), 0, 0, 12, .6f)),
            Spot("drum", 0, 0, 360, 480,
                AsOne(Island(-270, 620), Friend("bear", -60, Pose.Stand, .9f, -250), Pic("🪨", -60, -130, 420).Floating(), Pic("🥁", 150, -150, 270).Floating()),
                AsOne(Island(-270, 560), Friend("bear", 0, Pose.Drum, .9f, -250).Feels(Feeling.Happy))),
            Spot("phone", 0, 0, 300, 300,
                AsOne(Sunk(Phone, 330, -60), Pic("🫧", 190, 60, 130)),
                AsOne(Friend("🐙", 0, Pose.Hold, 1.1f, -150, Phone), Pic("💦", -230, 60, 190).Comes(.1f), Pic("scenery/swell", 0, -150, 560))),
            Spot("rain", 0, 0, 500, 420,
                Pic("rain cloud", 0, 0, 600).Lit("#AEBCD6"),
                Pic("rain cloud", 0, 0, 600).Lit("#AEBCD6").Bobs(0, 15, .4f).Bobs(0, 15, 1.2f),
                // An umbrella is a boat, too.
                Pic("☂️", 0, -330, 430).Turned(180),
                Friend("🐸", 0, Pose.Cheer, .75f, -470),
                Group("its rim", 0, -440, 430, 160, new Mask(), Pic("☂️", 0, 110, 430).Turned(180)),
                Pic("scenery/swell", 0, -490, 500)),
            Spot("clock", 0, 0, 260, 560,
                Sunk("clock-tower", 640, -190),
                AsOne(Island(-270, 560), Pic("clock-tower", 0, 0, 600).Turns(7, .2f, .25f).Turns(-7, .45f, .5f).Turns(7, .95f, .5f).Turns(0, 1.45f, .25f), Pic("🐓", 0, 340, 190).Comes(.5f))),
            Spot("cow", 0, 0, 420, 420,
                AsOne(Island(-225, 620, "#8FD06A"), Friend("🐄", 0, Pose.Stand, 1, -170).Floating(), Pic("scenery/bush", 20, -130, 470).Floating()),
                AsOne(Island(-225, 620, "#8FD06A"), Friend("🐄", 0, Pose.Cheer, 1, -210).Feels(Feeling.Laughs))),
        ];
        // This has to come after the list is complete, because the index given to each thing here
        // is the one by which the part finds its card and its question.
        foreach (var (i, thing) in part.itemsList.Index())
        {
            // The index arrives in ClickCard as cardIdx. There it is compared with questionNum,
            // and the tap is dropped while canClick is false.
            thing.Calls(part.ClickCard, i);
            // ClickRight takes child 1 of a thing by position, not by name, and shows and hides it
            // as the light. Moving "waits" to the front shifts whatever stood before it by one, so
            // this line decides what is found at 1.
            thing["waits"].Index = 0;
            // The waves hang in "right" and so come and go with it. They are 60 wider than the
            // thing, to be seen around it: 290 for the bell, 480 for the cow.
            thing["right"].Add(Loud(0, 0, thing.Width + 60));
        }
        // Pip goes by sea from sound to sound. What comes next is there already, but it is still quiet.
        Node[] voyage =
        [
            Sea(Place.Sea, Mood.Day, 40, For("drum", 620, 0, .9f), Boat(-280, -130, 1.6f), For("phone", 265, -270, .8f)),
            Sea(Place.Jungle, Mood.Day, -60, Boat(-600, -230, 1, Pose.UseATelescope), For("phone", 40, -70, 1.15f), For("drum", 620, 0, 1)),
            Sea(Place.Mountains, Mood.Day, 60, For("rain", 640, 270, .8f), For("phone", 30, -40, 1.5f), Boat(-600, -220, 1)),
            Sea(Place.Sea, Mood.Rain, 100, For("clock", 690, 10, .8f), For("rain", 100, 240, .95f), Boat(-560, -230, 1.1f)),
            Sea(Place.Castle, Mood.Evening, -100, For("cow", 95, -130, .95f), For("clock", 690, 20, .95f), Boat(-570, -250, 1.1f)),
            Sea(Place.Island, Mood.Night, 120, For("clock", 720, 80, .75f), For("cow", 130, -70, 1), Boat(-520, -210, 1)),
        ];
        // The assignments in the list fill the fields that the part uses without asking for null:
        // pages in TellQuestion, wrongSign in ClickWrong, cursorObj in StartTutorial. The sign and
        // the finger come last, so they are drawn over the pages.
        return Scene(part,
        [
            part.pages = InPages(voyage, part.itemsList),
            Group("sound", 0, 0, 0, 0, part.loopAudio),
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        // The water is 1200 high and its middle lies 600 below the horizon, so its upper edge is
        // the horizon itself: with 40 the middle is at -560 and the edge at 40. The pieces follow
        // the water and are drawn over it.
        static Node Sea(Place shore, Mood mood, float horizon, params IEnumerable<Node> pieces) => Page(shore, mood,
            [Flat("sea", 0, horizon - 600, 1960, 1200, mood == Mood.Night ? "#3D86D0" : "#4FB2F2", 0), .. pieces]);
        // The bell hangs from the mast. As each of the six pages has one Boat, the bell has a
        // place on each of them, and it grows with the boat, 1.6 times on the first page.
        static Node Boat(float x, float y, float size, Pose pose = Pose.Listen) => InABoat(x, y, size,
            Stroke("M 20 60 V -350 Q 20 -390 60 -390 H 130", 22, "#B77B4B"),
            For("bell", 130, 265),
            Friend("pip", -130, pose, .95f, -130).FacingRight());
        // Only its upper part looks out of the water.
        static Node Sunk(Sprite thing, float size, float y) => AsOne(
            Group("above the water", 0, 0, size, 2 * (size / 2 - 60), new Mask(), Pic(thing, 0, -60, size)).At(0, y + size / 2 - 60),
            Pic("scenery/swell", 0, y - 10, size * 1.2f));
        // The oval is 0.3 of its width high, and the swell lies 0.14 of the width below its
        // middle, just over the lower edge. With a width of 620 that is 186 high and a swell about
        // 87 further down.
        static Node Island(float y, float width, string color = "#F8DFA8") =>
            AsOne(Oval(0, y, width, width * .3f, color, "#D9A95F"), Pic("scenery/swell", 0, y - width * .14f, width * 1.15f));
    }

    /// <summary>The cast is on the first page, or waits.</summary>
    static Node InPages(Node[] pages, params IEnumerable<Node> cast)
    {
        // The waiting cast must come after the pages: TurnTo counts children, so page k has to be
        // child k. ShowOnly hides this last group along with the other pages. The cast is gone
        // through more than once, so give it finished nodes and not a query that would build new
        // ones each time.
        var all = new Node("pages") { With = { pages, Later(AsOne(cast)) } }.Fill();
        // The first page is set here, before any question is told, because the demonstration
        // already points at somebody on it. Each "for" place on a page must name one of the cast,
        // or First throws in TurnTo.
        all.TurnTo(0, cast);
        return all;
    }

    /// <summary>A place for one of the cast.</summary>
    static Node For(string who, float x, float y, float size = 1) => Group($"for {who}", x, y, 0, 0).Sized(size);

    // They phone. Where he is comes out in the end.
    public Node V5()
    {
        (string Who, string Line, Node Page)[] call =
        [
            ("fox", "Hello! Who am I talking to?", new Node("page")
            {
                With =
                {
                    Half(-1, Landscape(new(Place.Kitchen, Mood.Rain), 1.3f, 0, 60), Friend("grandma", -20, Pose.Phone, 1.25f, -390)),
                    Half(1, Landscape(new(Place.Kitchen, Mood.Rain), 2.2f, 0, 640), Folds(), Friend("fox", 20, Pose.Phone, 1.25f, -390)),
                    Stroke("M 0 -600 L 50 -420 L -50 -240 L 50 -60 L -50 120 L 50 300 L -50 480 L 0 600", 26, Color.White),
                },
            }.Fill()),
            ("grandma", "It's Grandma! Can you hear the rain?", View(Place.Kitchen, Mood.Rain, 1.6f, Pane(), Friend("grandma", 520, Pose.Phone, 1.4f, -400), Loud(-290, 130, 900, 1))),
            ("fox", "Yes! And I can hear a bird.", UnderIt(Friend("grandma", 30, Pose.Stand, 3, -210), Friend("fox", -420, Pose.Phone, 1.4f, -430).Feels(Feeling.Happy), Pic(Bird, 470, -110, 620).Bobs(0, 25, .5f).Sounds(bird, .4f), Waves(200, 0, -1).Sized(1.3f))),
            ("grandma", "Boom, boom! Is it a drum?", View(Place.Kitchen, Mood.Rain, 1.9f, Friend("grandma", 330, Pose.Phone, 1.5f, -440).Feels(Feeling.Surprised), Saying(-380, 210, 1, Pic("🥁", 0, 0, 290)))),
            ("fox", "No, Grandma. It's my tummy!", UnderIt(Friend("grandma", 130, Pose.Walk, 3.2f, -270).AtIt(), Friend("fox", 60, Pose.Phone, 1.35f, -480).Feels(Feeling.Hungry).Sounds(drum, .2f), Loud(60, -190, 420, 1.3f), Saying(-560, 190, 1, Pic("🍰", 0, 0, 290)))),
            ("grandma", "Oh! You're in my kitchen!", View(Place.Kitchen, Mood.Rain, 1.5f, Table(), Friend("fox", 330, Pose.SitOnTheGround, .85f, -390).Feels(Feeling.Shy),
                // She lifts the cloth.
                Cut("M -230 -110 L 260 -110 L -330 40 Z", 10, "#FF8A92", "#D8505F"), Friend("grandma", -560, Pose.Point, 1.25f, -390).FacingRight().Feels(Feeling.Laughs))),
        ];
        // A question leads on to its answer.
        TalkModel[] talks = [.. call.Select(said => Turn((said.Who, said.Line)))];
        // Both sequences have the same order, so Zip joins each line to its own talk. Three of the
        // six lines end in a question mark and are marked. It works because talks is an array: a
        // lazy Select would make new objects when read again, and the marks would be lost.
        foreach (var (said, talk) in call.Zip(talks)) talk.keepPlaying = said.Line.EndsWith('?');
        // Pages and talks both come from call, in the same order, and the frame for the end stands
        // behind the six pages. Put a new line into call and both lists grow together.
        return Scene(new TalkPart { talks = talks },
        [
            .. call.Select(said => said.Page),
            Later("EndFrame", View(Place.Kitchen, Mood.Rain, 1.5f, Together("fox", Pose.Hug, "grandma", 0, 1.3f, -400))),
        ]);

        // Side is -1 or 1: the middle lies at -480 or 480 and the width is 960, so the halves meet
        // at 0. The Mask keeps the enlarged landscapes from reaching over into the other half.
        static Node Half(int side, params IEnumerable<IPiece?> with) => Group("half", side * 480, 0, 960, 1080, [new Mask(), .. with]);
        // Twelve strips stand 174 apart but are 190 wide, so neighbours overlap by 16 and no gap
        // shows. Every second one is 22 higher and darker, which makes the lower edge change
        // between 10 and 32.
        static Node Folds() => AsOne(SideBySide(12, 174).Select((x, i) => Scenic.Box(x, 330 + i % 2 * 22, 190, 640, 60, i % 2 == 0 ? "#E8616F" : "#D04F62", i % 2 == 0 ? "#B23F58" : "#983350")));

        // Below the folds of the cloth one sees who walks about in the kitchen.
        static Node UnderIt(Node outside, params IEnumerable<IPiece?> who) => View(Place.Kitchen, Mood.Rain, 2.2f, 0, 640,
        [
            outside,
            Folds(),
            .. new[] { -900, 900 }.Select(x => Plank(x, 0, 120, 1100, "#B9784B")),
            .. new[] { (-640f, -400f), (-80, -350), (150, -430), (700, -410), (420, -360) }.Select(at => Oval(at.Item1, at.Item2, 34, 22, "#E8B56C", "#B97F3E")),
            .. who,
        ]);

        // Drawn from back to front: the dark space under the table, then the legs, then the top
        // over their ends. Whoever sits below comes after Table() in the view and so is seen
        // before the dark. The lifted corner of the cloth starts at x -230, where the top ends on
        // the left.
        static Node Table() => AsOne(
        [
            Scenic.Box(330, -170, 1000, 450, 0, "#8A5F8F", "#5B3B66"),
            .. new[] { -170, 830 }.Select(x => Plank(x, -140, 80, 500, "#B9784B")),
            Scenic.Box(330, 110, 1120, 70, 24, "#F0656F"),
        ]);

        // The glass is 80 smaller than the white box each way, which leaves a frame of 40. Twelve
        // drops hang in rows of four, shifted by -30, 30 and -30, and each slides down 90; i % 3
        // spreads their start over .1, .3 and .5. The bar in the middle comes last, so the drops
        // run behind it.
        static Node Pane() => AsOne(
        [
            Scenic.Box(-290, 130, 900, 700, 30, "#FFFFFF", "#DDE4F0"),
            Scenic.Box(-290, 130, 820, 620, 12, "#A9C0D8", "#7E98B8"),
            .. InRows(12, 4, 195, 200, -290, 130).Select((at, i) => Pic("💧", at.X + i / 4 % 2 * 60 - 30, at.Y, 130).Moves(at.X + i / 4 % 2 * 60 - 30, at.Y - 90, .1f + i % 3 * .2f, 1.6f)),
            Scenic.Box(-290, 130, 26, 640, 0, "#FFFFFF"),
        ]);
    }
}
