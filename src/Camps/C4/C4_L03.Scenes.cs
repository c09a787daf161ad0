/*
 * Holds the whole lesson about in, on, over, under, hill and ambulance: its cover, places, hosts
 * and words, and eight views, V1 to V8, each of which builds and returns one scene. A view usually
 * makes a part that holds the rules and questions, fills its lists, and then arranges the nodes
 * from back to front. Answers are matched by name: a question such as "cat,on" names a card and a
 * place, and the nodes must bear the same names. Pictures follow the answers through nodes such as
 * Instead, Later and Occupied. Paint prepares the sprites for V7, and the static helpers between
 * the views are shared by several of them.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

/// <summary>Bear has a sore foot, and a toy ambulance looks for him everywhere.</summary>
public sealed class C4_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where is the ambulance?", "🚑");

    /// <summary>
    /// There are eight entries, as many as there are hosts and views. V1, V2, V3 and V8 name their
    /// place again when they call On (Party, Meadow, Paper, Farm), so a change here needs one there
    /// too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Party,
        Place.Meadow,
        Place.Paper,
        Place.Playground,
        Place.Hills,
        Place.Meadow,
        Place.Paper,
        Place.Farm,
    ];

    /// <summary>
    /// In the order of the views. The first host, mei, is also named in V1, where she speaks the
    /// guide sentence.
    /// </summary>
    public override string[] Hosts => ["mei", "fox", "pip", "jun", "panda", "mouse", "owl", "fox"];

    /// <summary>
    /// Word, picture, sentence and a question that leads to it. "Under" isn't in this list, so V6
    /// makes a Word for it by itself.
    /// </summary>
    static readonly Word[] words =
    [
        new("in", "cat in", "The cat is in the basket.", "I can only see her head. Where is the cat?"),
        new("on", "cat on", "The cat is on the basket.", "She sits on it. Where is the cat?"),
        new("over", "cat over", "The cat is over the basket.", "She is flying! Where is the cat?"),
        new("ambulance", "🚑", "The ambulance is fast.", "Who comes when your foot is sore?"),
        new("hill", "hill", "We can run up the hill.", "It's green and high. What is it?"),
    ];

    // Four baskets stand on a table; each cat does something while she is told about, and when she is found.
    public Node V1()
    {
        // The table in this view is 165 high, so this is the height of its top, from which most of
        // the things are measured. It has to stay a constant, because the default values of Basket
        // and Lid are built from it.
        const float top = Ground + 165;
        static Node Basket(float x, float y = top + 120) => Pic("open basket", x, y, 270);
        static Node Lid(float x, float y = top + 138, float size = 300) => Pic("basket lid", x, y, size);
        // Playing gets two pictures: the cat at rest, and what is seen when she is told about or
        // found. Larger puts the second into two groups whose offsets cancel out, so the pieces
        // keep their places on the stage while they grow by 1.4 around the point where the basket
        // meets the table.
        Node on = Playing("cat on", -370, 110, 350, 570,
            AsOne(Basket(-370), Lid(-370), Cat(Pose.Sit)),
            Larger(-370, Basket(-370), Lid(-370), Cat(Pose.Cheer).Bobs(0, 90, at: .1f)));
        // The cat comes before the basket, so the basket hides all but her head. When she is
        // found, she and the lid bob by 70 and 150, and the lid opens above her.
        Node inside = Playing("cat in", 740, 110, 350, 570,
            AsOne(Pic("🐱", 740, -15, 190), Basket(740), Lid(740, 67, 250).Turned(12)),
            Larger(740,
                Pic("🐱", 740, -15, 190).Bobs(0, 70, at: .1f),
                Basket(740),
                Lid(740, 67, 250).Turned(12).Bobs(0, 150, at: .1f)));
        // The basket stands on blocks here, and the cat lies between the blocks and behind it. The
        // lid is 18 higher than the basket (76 and 58), the same as in the default heights of 138
        // and 120 above the table top.
        Node under = Playing("cat under", 370, 110, 350, 570,
            AsOne(Blocks(370), Pic("sleeping-cat", 370, top + 62, 190), Basket(370, 58), Lid(370, 76)),
            Larger(370,
                Blocks(370),
                Friend("🐈", 370, Pose.Lie, .6f, top + 4),
                Basket(370, 58).Bobs(0, 50, at: .1f),
                Lid(370, 76).Bobs(0, 90, at: .1f)));
        // Growing around the table top also carries the cat upwards. So she begins lower in the
        // second picture, at 135 instead of 200, and smaller, at 195, which grows to 273.
        Node over = Playing("cat over", 0, 110, 350, 570,
            AsOne(Basket(0), Lid(0), Flying(0, 200)),
            Larger(0, Basket(0), Lid(0), Flying(0, 135, 195).Bobs(0, 20, at: .1f)));
        (Node Cat, string Line)[] cats =
        [
            (on, "The cat is on the basket."),
            (inside, "The cat is in the basket."),
            (under, "The cat is under the basket."),
            (over, "The cat is over the basket. She can fly!"),
        ];
        const string guide = "So many cats! Now you can tap them.";
        // The answers follow the four tapping sentences below: in, over, on, under. They are the
        // names given to Playing, so all three have to change together. For four cats
        // introSectionCount is 3, the index of the last sentence that only tells.
        var part = new C4_L03_V1
        {
            click_guide_str = guide, clickguide = Spoken(guide, "mei"), rightAudio = "fx:right",
            introSectionCount = cats.Length - 1, answerList = ["cat in", "cat over", "cat on", "cat under"],
        };
        // First come the four sentences of cats in their own order, then the four tasks in the
        // order of answerList.
        Tell(part,
        [
            .. cats.Select(c => c.Line),
            "Tap the cat in the basket.",
            "Tap the cat over the basket.",
            "Tap the cat on the basket.",
            "And where is the cat under the basket?",
        ]);
        // The first sentence is about the cat on the basket, so her livelier picture is already
        // shown when the scene begins.
        on["right"].Show();
        // Cats are found by their numbers, so the table comes last and stands behind them.
        var table = Table(180, Ground, 1540, 165);
        table.Lowered = true;
        return On(Place.Party, Scene(part, [.. cats.Select(c => c.Cat.Calls(part.buttonCallBack)), Host(), table]));

        // She has no x of her own: -370 is the place of the basket that she sits on. For another
        // basket it would have to become a parameter.
        static Node Cat(Pose does) => Friend("🐈", -370, does, .8f, -28);

        // Whoever is told about or found comes nearer.
        static Node Larger(float x, params Node[] pieces) => Group("", x, top, 0, 0, Group("", -x, -top, 0, 0, pieces)).Grows(1.4f, .1f, .4f);

        // Each block is 118 high around a middle 60 above the table top, so its foot is on the
        // table. They stand 110 to the left and right, which leaves room for the cat.
        static Node Blocks(float x) => Group("blocks", x, top + 60, 0, 0, Block(-110, "#FF8A6B", "#E2694B"), Block(110, "#7CCBFF", "#4AA6EC"));
        static Node Block(float x, Color color, Color bottom) => Scenic.Box(x, 0, 74, 118, 14, color, bottom);
    }

    // A cat on a balloon.
    static Node Flying(float x, float y, float size = 220) =>
        Group("flying", x, y, size, size, Pic("🎈", size * .16f, size * .53f, size * .75f), Pic("🐈", 0, 0, size));

    // The ambulance stops at all places in the valley, and each word is brought to its own.
    public Node V2()
    {
        (string Word, string Place, string Line, string Asked, Vector2 Ambulance, Vector2 Gap, Node Instead)[] stops =
        [
            ("on", "hill", "The ambulance is on the hill. But where is Bear?", "the hill", new(-650, 300), new(-725, 45), Big("🐑", -560, 80, 190)),
            ("under", "bridge", "Now it's under the bridge. Bear isn't there.", "the bridge", new(-212, -67), new(-212, 108), Big("🦆", 205, -125, 190)),
            ("in", "basket", "The ambulance is in the basket! Is Bear there? No!", "the basket", new(742, 66), new(770, -140), Big("🐱", 888, 65, 170)),
            ("over", "tree", "Oh! It flies over the tree! Where are you, Bear?", "the tree", new(430, 420), new(450, 225), AsOne()),
        ];
        // The same point is used for initPos below, so that the ambulance starts where its home
        // is.
        var ambulance = Pic("🚑", -790, -209, 320);
        // The problems go round the same stops twice. First four sentences tell where the
        // ambulance drives, while dragging is switched off; then four questions have a gap. An
        // answer such as "on,hill" is the word card and the name of its place. In the second round
        // i starts at 0 again, so just the question about the hill is marked as written.
        var part = new C4_L03_V2
        {
            dragMode = ITemDragDropMode.Disable, dragNum = stops.Length, answerIdxs = [0, 1, 2, 3], driveSeconds = 1.2f,
            ambulance = ambulance,
            initPos = Group("home", -790, -209, 0, 0),
            targets = [.. stops.Select(s => Group($"stop {s.Place}", s.Ambulance.X, s.Ambulance.Y, 0, 0))],
            problems =
            [
                .. stops.Select(s => Ask(s.Line)),
                .. stops.Select((s, i) => Heard($"Is Bear {{0}} {s.Asked}? Bring the word there!", s.Word, $"{s.Word},{s.Place}", isWritten: i == 0)),
            ],
        };
        // Another order than that of the stops, so the row of cards doesn't give the answers away.
        // Items and cards are both made from this array and therefore agree by position.
        string[] cards = ["in", "on", "over", "under"];
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c })];
        part.dragItemList = [.. cards.Select(c => DragCard(c, 200, 96, longest: 5))];
        // This has to come before slotItemList is used in the lines below. The places follow the
        // order of stops, which lets the loop after it pair a gap with its animal. At the tree the
        // animal is an empty node, so nobody appears there.
        PlacesFor(part, [.. stops.Select(s => Gap(s.Place, 196, 92).At(s.Gap.X, s.Gap.Y))]);
        // Where Bear isn't, somebody else is.
        foreach (var (gap, stop) in part.slotItemList.Zip(stops)) gap.Add(new Occupied { Full = Later(stop.Instead) });
        // Everybody looks for him until words come and need the room, and comes back when he is found.
        var searching = Group("searching", 0, 0, 0, 0, Friends(Pose.Shout, Pose.PointUp, Pose.Think));
        // All cards are in one group, so that a single Instead can take them away when Bear is
        // found.
        var words = Group("words", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(4, 250), (card, x) => Home(card, x, -285)));
        part.asks = Later(Group("asks", 0, 0, 0, 0,
            new Instead { of = searching },
            Group("places", 0, 0, 0, 0, part.slotItemList),
            words));
        // It names the words alone, so the places in asks aren't replaced. The friends who cheer
        // are new nodes at the same spots as those who searched.
        part.found = Later(Group("found", 0, 0, 0, 0,
        [
            new Instead { of = words },
            .. Friends(Pose.Cheer, Pose.Jump, Pose.Clap),
            Group("bear", 735, 400, 180, 300, new PopUp(), Pic("🎈", 100, 62, 130), Pic(Doing("bear", Pose.Cheer), 0, -50, 330)),
        ]));
        // The order makes the basket hollow: its far rim, then the ambulance and the animals, then
        // the open basket in front. At its third stop the ambulance is at (742, 66) and is seen
        // between the rim and the front. Targets have no size and serve as points to drive to.
        return On(Place.Meadow, Scene(part,
        [
            Pic("scenery/pond", 180, -200, 460).Floating(),
            Pic("scenery/stone bridge", -10, 40, 900),
            Pic("hill", -700, 52, 640),
            Pic("scenery/oak", 500, 0, 400),
            BackRim(770, -2, 440),
            ambulance,
            .. stops.Select(s => s.Instead),
            Pic("open basket", 770, -27, 440),
            part.initPos,
            .. part.targets,
            searching,
            part.asks,
            part.found,
        ]))
            .In(Mood.Evening);

        // Jun, pip and mouse take the poses in this order. It needs three of them; with fewer the
        // index runs past the end and throws.
        static Node[] Friends(params Pose[] does) =>
        [
            Friend("jun", -820, does[0], .62f),
            Friend("pip", -560, does[1], .6f),
            Friend("mouse", 480, does[2], .6f),
        ];
    }

    // The far side of an open basket, behind what lies in it.
    static Node BackRim(float x, float y, float size) => Scenic.Oval(x, y, size * .83f, size * .15f, "#C98945", "#7A4A20");

    // On the bed, under it, and in the box beside it.
    public Node V3()
    {
        (string Name, Sprite Picture)[] toys = [("cat", "🐈"), ("dog", "🐕"), ("teddy", "🧸"), ("ball", "⚽")];
        var part = new C4_L03_V3 { dragNum = 3 };
        // An answer is a list of pairs, card and then place. "cat,on,dog,under" asks for two toys,
        // the cat on the bed and the dog under it. The first three problems need one toy and the
        // other four need two.
        part.problems =
        [
            Ask("The cat is on the bed.", "cat,on"),
            Ask("Now the cat is under the bed!", "cat,under"),
            Ask("The ball is in the box.", "ball,in"),
            Ask("Put the cat on the bed, and the dog under it.", "cat,on,dog,under"),
            Ask("Put the ball in the box, and the teddy on the bed.", "ball,in,teddy,on"),
            Ask("The dog wants to be on the bed, and the cat in the box.", "dog,on,cat,in"),
            Ask("Now hide the teddy under the bed. Put the ball on the bed!", "teddy,under,ball,on"),
        ];
        // Has to run before PlacesFor, because Alive looks through dragItemList while the
        // arguments of that call are being made.
        Things(part, toys, 200);
        // The welcomes cover the nine pairs that the problems ask for: four on the bed, three
        // under it and two in the box. A new pair in a problem needs a welcome here if somebody is
        // to be met. Alive finds the toy's picture by its emoji and lets a Friend take its place,
        // so the emoji must be one from toys, or First throws.
        PlacesFor(part,
            Free("on", -60, 238,
                ("cat", AsOne(Alive("🐈", Pose.Sleep), Pic("🧶", 165, -45, 95))),
                ("dog", AsOne(Alive("🐕", Pose.Cheer), Pic("🦴", 160, -45, 110))),
                ("teddy", Pic("💤", 105, 85, 110)),
                ("ball", Pic("🐤", 0, 145, 130))),
            Free("under", -60, -82,
                ("cat", AsOne(Alive("🐈", Pose.Bow), Pic("🐁", 205, -45, 100))),
                ("dog", AsOne(Alive("🐕", Pose.Lie), Pic("🐁", 205, -45, 100))),
                ("teddy", Pic("🔦", 165, -50, 110))),
            Free("in", 670, 62,
                ("ball", AsOne(Pic("🐤", -112, 25, 110), Pic("🐤", 112, 25, 110))),
                ("cat", AsOne(Alive("🐈", Pose.Sit), Pic("🐁", 128, 22, 90)))));

        // Who has come to a place does something there.
        Node Alive(string who, Pose does) =>
            AsOne(new Instead { of = part.dragItemList.Select(toy => toy.Child(who)).First(picture => picture is not null) }, Friend(who, 0, does, .72f, -90).FacingRight());

        // Everything in the furniture group is moved down by 150, the places too: "on" at 238 is
        // at 88 on the stage. The places lie between the inside of the box and its front, so what
        // is put in sinks behind the front. The toys come last and pass over everything when they
        // are dragged. They are 200 high with their middle at 440, so they stand on the shelf at
        // 340, and x - 60 centres them on it.
        return On(Place.Paper, Scene(part,
        [
            // Its window is above the box.
            Page(Place.Bedroom).Bare().Mirrored(),
            Group("furniture", 0, -150, 0, 0,
                Scenic.Box(-60, 340, 900, 24, 10, "#C98E5C", "#A36A3E"),
                Friend("pip", -835, Pose.Point, .75f, -200),
                Flat("head", -640, 90, 70, 520, "#B97B4B", 34), Flat("foot", 430, 0, 70, 340, "#B97B4B", 34),
                Flat("mattress", -105, 82, 1010, 80, Color.White, 26),
                Group("pillow", -490, 178, 230, 120, new Shape { Color = Color.White, Bottom = "#DCE6F5", Radius = 54, Touchable = false }),
                Group("blanket", 35, 108, 740, 112, new Shape { Color = "#7CCBFF", Bottom = "#4AA6EC", Radius = 36, Touchable = false },
                    Group("stars", 0, 0, 0, 0, InRows(9, 9, 80, 0).Select((at, i) => Pic("⭐", at.X, i % 2 * 36 - 18, 38)))),
                Flat("hem", -330, 108, 66, 112, "#EAF6FF", 28),
                Flat("board", -105, 32, 1040, 40, "#A36A3E", 16),
                Flat("box inside", 670, 34, 330, 80, "#8A5A33", 14),
                Group("places", 0, 0, 0, 0, part.slotItemList),
                Flat("flap", 492, 32, 110, 28, "#E8B982", 12).Turned(-24),
                Flat("flap", 848, 32, 110, 28, "#E8B982", 12).Turned(24),
                Group("box", 670, -70, 350, 200,
                    new Shape { Color = "#E2AC76", Bottom = "#C98E5C", Radius = 16, Touchable = false },
                    Pic("🐾", 0, -10, 120)),
                Group("toys", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(4, 215), (toy, x) => Home(toy, x - 60, 440)))),
        ]));
    }

    // Here is room for somebody.
    static Node Ring(float x, float y, float size) => Group("frame", x, y, size, size,
        new Shape { Color = Color.White.Fade(.24f), Radius = size / 2, Border = 6, BorderColor = Color.White.Fade(.8f), Touchable = false },
        new LightsUp());

    // The ring is seen only while nothing lies there. Whoever comes meets somebody.
    static Node Free(string name, float x, float y, params (string Card, Node Meets)[] welcome)
    {
        // 190 wide, the same as the place around it, and Ring makes the radius half the size,
        // which gives a full circle.
        var frame = Ring(0, 0, 190);
        // Each welcome lies hidden in a group that bears the name of its card, so the place can
        // tell by what was put there whom to show.
        var meets = Group("meets", 0, 0, 0, 0, welcome.Select(w => Later(Group(w.Card, 0, 0, 0, 0, new PopUp(), w.Meets))));
        // The clear Shape gives the place a surface without showing one. Occupied shows the ring
        // while nothing lies here, and Welcome is handed the group of hidden guests. Both refer to
        // nodes that are also added as children, since otherwise they would not be in the scene.
        return Group(name,
            x, y, 190, 190, new Shape { Color = Color.Clear }, new Occupied { Empty = frame }, new Welcome { Meets = meets }, frame, meets,
            Unframed(190));
    }

    /// <summary>
    /// The usual mark for a right answer without its border, which would draw a frame around toys
    /// and places that have none.
    /// </summary>
    static Node Unframed(float size)
    {
        var mark = RightMark(size, size);
        mark.Get<Shape>()!.Border = 0;
        return mark;
    }

    // They are dragged without a card around them.
    static void Things(CardDragPart part, IReadOnlyList<(string Name, Sprite Picture)> things, float size)
    {
        // Items and nodes are made from the same list in the same order, and the name is what the
        // problems use. The sign for a wrong answer is .6 of the size, so 120 for the toys of V3.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, size, Unframed(size), WrongSign(size * .6f)))];
    }

    public Node V4()
    {
        // A line gives the speaker with looks and place, the words, and what else changes. Things
        // stay from line to line until they are told to go. So the first line already puts the
        // ambulance at 1150, outside the stage, for the second to let it come to 120. From counts
        // lines beginning with one: the fifth is on the hills, and the sixth and those after it
        // are at the river.
        var talk = Dialogue(
            ("bear sad sitontheground", "Ouch! My foot is sore!", "jun worried, red foot at -395 -290 size .5, 🚑 at 1150 -280 size .5 goes"),
            ("jun listens", "Listen! Here comes the ambulance!", "🚑 comes at 120"),
            ("bear surprised", "It's so small! I can't get in.", "🚑 at -180, jun worried kneels at 300"),
            ("jun points", "Then sit on it!", "bear sitontheground at -180 -200, red foot at 45 -118 size .5, 🚑 at -235 -210 size .66"),
            ("bear scared sitontheground at 235 -125 turns -12", "Whoa! It's rolling down the hill!",
                "red foot goes, 🚑 at 195 -142 size .66 turns -12, 💨 at -40 -100 size .5, jun surprised at -420 -95"),
            ("jun scared runs left at 620 -350", "Look out! There's a river!",
                "bear scared cheers at -60 -330, 🚑 goes turns 0, 💨 goes, shallow water at -60 -150 size 1.7, 💦 at 200 -130 size .7"),
            ("bear content sitontheground at -60 -325", "Ahhh! My foot is fine in here.", "💦 goes, jun at 600"),
            ("jun worried thinks", "But where is the ambulance?", "🚑 becomes 🚑 comes at -60 330 size .5, bear surprised stand"),
            ("jun laughs points", "Ha, ha! It's on your head!", "bear laughs"))
            .From(5, new(Place.Hills))
            .From(6, new(Place.River));
        // Children count from zero, so index 4 is the fifth line, where the ride begins. The lawn
        // turns by -12, the same as Bear and the ambulance in that line, so they roll along the
        // slope. Skip(5) then begins with the sixth line, the first at the river, and Take(5)
        // doesn't fail if fewer pages are left.
        talk.Children[4].Fill().Add(Grounds.Stretched("lawn", -94, -626, 2500, 900, Color.White).Turned(-12));
        // Here the river is wide, and only Jun stands on dry land.
        foreach (var page in talk.Children.Skip(5).Take(5))
            page.Fill().Add(Group("wide river", 0, 0, 0, 0, Grounds.Stretched("sea", 0, -368, 1924, 345, Color.White), Grounds.Stretched("island", 640, -370, 900, 190, Color.White)));
        return talk;
    }

    // Bear goes where the child sends him, and says where he is.
    public Node V5()
    {
        // The table below is 300 high, so this is its top. The radio, the dancing Bear and the
        // places on and under the table are measured from it.
        const float top = Ground + 300;
        // He is glad as soon as he isn't sad any more.
        Node glad = Friend("bear", -760, Pose.SitOnTheGround, .72f).Feels(Feeling.Laughs),
            sad = AsOne(new Instead { of = glad }, Friend("bear", -760, Pose.SitOnTheGround, .72f).Feels(Feeling.Sad));
        // The first child is how Bear waits for most questions, and the one named "ambulance"
        // takes its turn for that question. In it sad holds back glad. As soon as the ambulance
        // comes, its own Instead takes sad away, and with it goes what kept glad from being seen.
        var waiting = Group("bear", 0, 0, 0, 0, new TurnsWithAnswers(),
            Friend("bear", -780, Pose.Wave, .72f),
            Later("ambulance", AsOne(sad, glad, Pic("red foot", -640, -300, 120))));
        // The name of a goal is repeated in the question that looks for it, in the sentence that
        // Bear answers with, and in the nodes that turn with the answers. All have to be spelled
        // alike. The rain, for example, is a child named "under the table" and belongs to that
        // question, while the empty node before it stands for dry weather. The ambulance is a
        // plain Spot and not a Goal, because Bear must stay where he sits while it drives to him
        // from 780 to -385.
        return new CardQuizPart().LooksFor(Place.Beach,
            [
                Group("weather", 0, 0, 1920, 1080, new TurnsWithAnswers(),
                    AsOne(),
                    Later("under the table", Page(new Backdrop(Place.Beach, Mood.Rain)))),
                Pic("hill", -490, 50, 640),
                waiting,
                Table(60, Ground, 540, 300),
            ],
            [
                Goal("on the hill", -490, 120, 400, 640, Pic("🚩", -468, 262, 160),
                    Pic("🚩", -350, 270, 170),
                    Pic(Doing("bear", Pose.Cheer), -490, 300, 280).Bobs(0, 50, at: .1f)),
                Goal("over the table", 60, 385, 400, 240, Pic("🎈", 60, 370, 190),
                    Group("flying", 60, 280, 0, 0,
                        Pic("🎈", 92, 150, 170),
                        Pic(Doing("bear", Pose.Cheer), 0, 0, 280)).Bobs(0, 60, at: .1f, seconds: .6f)),
                Goal("on the table", 60, top + 85, 540, 230, Pic("📻", 60, top + 62, 150),
                    Pic("📻", 240, top + 62, 150).Bobs(0, 14, at: .1f),
                    Pic("🎶", 250, top + 190, 100).Bobs(0, 40, at: .3f),
                    Pic(Doing("bear", Pose.Dance), 60, top + 135, 290).Bobs(0, 60, at: .1f)),
                Goal("under the table", 60, top - 175, 470, 250, Rug(),
                    Rug(),
                    Friend("bear", 60, Pose.SitOnTheGround, .41f, Ground + 30).Feels(Feeling.Laughs)),
                Goal("in the box", 510, -170, 300, 300, Box(),
                    BackRim(510, -135, 330),
                    Pic(Doing("bear", Pose.Cheer), 510, -70, 320).Bobs(0, 60, at: .1f),
                    Box()),
                Spot("ambulance", 810, -220, 300, 260, Pic("🚑", 810, -220, 270),
                    new Instead { of = sad }, Pic("🚑", 780, -170, 380).Moves(-385, -170, .2f, 1.2f)),
            ],
            ("Bear wants to dance on the table!", "on the table"),
            ("Rain! Quick, under the table, Bear!", "under the table"),
            ("Oh, a big box! Bear wants to sit in it.", "in the box"),
            ("Look, a balloon! Bear wants to fly over the table.", "over the table"),
            ("Now run up the hill, Bear!", "on the hill"),
            ("Ouch! He fell down the hill. Who can help?", "ambulance"))
            .Answering("bear",
                ("on the table", "La, la, la! I'm on the table!"),
                ("under the table", "Ha, ha! I'm dry under the table."),
                ("in the box", "Where am I? I'm in the box!"),
                ("over the table", "I can fly! I'm over the table!"),
                ("on the hill", "Hello! I'm on the hill!"),
                ("ambulance", "Wee-oo, wee-oo! Here comes the ambulance!"));

        // Makes a new box at each call, since one is needed for the waiting picture and another
        // for the found one. In the found picture it comes after Bear, so that he stands in it.
        static Node Box() => Group("box", 510, -230, 300, 200,
            new Shape { Color = "#E2AC76", Bottom = "#C98E5C", Radius = 16, Touchable = false },
            Pic("🐾", 0, -5, 120));

        static Node Rug() => Scenic.Oval(60, Ground + 42, 390, 84, "#FFB3C1", "#F48FA0");

        // Puts Instead in front of the found pieces, so Bear leaves his waiting place while he is
        // seen at the goal. Two goals are treated apart by name: over the table the view comes
        // nearer by 1.2 instead of 1.5, and on the hill it gets 180 as its second number. A goal
        // that is renamed loses this.
        Node Goal(string name, float x, float y, float width, float height, Node waits, params IReadOnlyList<Node> found) =>
            Playing(name, x, y, width, height, waits, [AsOne([new Instead { of = waiting }, .. found])]).Nearer(name == "over the table" ? 1.2f : 1.5f, name == "on the hill" ? 180 : 0);
    }

    // All cats and their ambulance come into one picture.
    public Node V6()
    {
        // Gives the words their sentences in the order in which the pictures stand in come. Zip
        // pairs them by position further down and silently leaves out whatever has no partner.
        var said = words.Saying(
            ("hill", "What a nice green hill! Who wants to go up?"),
            ("on", "Meow! I can see everybody from here."),
            ("over", "Hold the balloon, little cat!"),
            ("in", "Sh! The third cat is asleep."),
            ("ambulance", "Wee-oo, wee-oo! All cats, get in!"));
        // Kept apart from said, because it isn't one of the lesson's words and its picture isn't
        // part of come.
        Word hides = new("under", "cat under", "Nobody can see me here!", "");
        // These three have names because the passengers refer to them. When a cat looks out of the
        // ambulance, her node here must give way, and it must be the very node that is in the
        // scene.
        Node climbs = Friend("🐈", -290, Pose.Sit, .88f, -112),
            flies = Flying(855, 85, 200),
            sleeps = AsOne(Pic("sleeping-cat", 465, -115, 240), Pic("open basket", 465, -205, 320));
        // They all look out of its window, and are nowhere else any more.
        Node Passenger(Node cat, float x, float at) => Group("passenger", x, 57, 0, 0, new Instead { of = cat }, Pic("🐱", 0, 0, 108)).Comes(at);
        // Hill, on, over, in, ambulance, as in said. The window is 310 wide around 97, so it
        // reaches from -58 to 252. The passengers are 108 wide at 0, 97 and 194 and fill it from
        // -54 to 248. They come at .6, 1 and 1.4, one after another.
        Node[] come =
        [
            Pic("hill", -290, -186, 380),
            climbs,
            flies,
            sleeps,
            Group("ambulance", 110, -112, 540, 540,
                Pic("🚑", 0, 0, 540),
                Scenic.Box(97, 57, 310, 124, 28, "#EAF8FF", "#A9DCF7").Edged(10, Color.White),
                Passenger(climbs, 0, .6f),
                Passenger(flies, 97, 1),
                Passenger(sleeps, 194, 1.4f)),
        ];
        // The oak and the open basket are given apart from the pairs, so they don't wait for an
        // answer: the questions about over and in need something to point to. The mouse goes
        // first, as its question does.
        var scene = ReadTheCard([(hides, Pic("🐁", 765, -308, 110).Bobs(0, 20, at: .3f)), .. said.Zip(come)],
            Pic("scenery/oak", 850, -175, 340),
            Pic("open basket", 465, -205, 320)).In(Mood.Night);
        // The order is that of the pairs above, from the mouse to the ambulance, because the later
        // pictures build on the earlier ones: the last takes in the cats of the three before it.
        scene.Get<CardQuizPart>()!.problems =
        [
            Heard("A mouse wants to hide {0} the tree. Find the word!", "under", "under", isWritten: true),
            Heard("Here is a field. But cats like to climb a {0}.", "hill", "hill"),
            Heard("The first cat wants to stand {0} the hill.", "on", "on"),
            Heard("The second cat wants to fly {0} the tree.", "over", "over"),
            Heard("The third cat wants to sleep {0} the basket.", "in", "in"),
            Heard("Who brings them all home? The {0}!", "ambulance", "ambulance"),
        ];
        return scene;
    }

    // A ball of wool hangs at each word. Whoever gets it keeps it, and the thread leads back to the word.
    public Node V7()
    {
        // Both are needed by name in the pairs below. The sleeping cat gives way to the one who
        // plays, and the sheep isn't seen on the hill until the wool has come.
        Node asleep = Pic("sleeping-cat", 0, -84, 131), sheep = Later(Group("plays", 8, 98, 0, 0, new PopUp(), Pic("🐑", 0, 0, 105)));
        // Whoever gets wool is called "plays".
        (string Name, Node[] Picture)[] pairs =
        [
            ("on", [Pic("open basket", 0, -44, 193), Pic("basket lid", 0, -34, 205), Named("plays", Pic("🐈", 0, 48, 147))]),
            ("hill", [Pic("hill", 0, -20, 280), sheep]),
            ("in", [Named("plays", Pic("🐱", 0, 20, 142)), Pic("open basket", 0, -25, 267), Pic("basket lid", 0, 74, 226).Turned(12)]),
            ("under",
            [
                Scenic.Box(-92, -77, 52, 88, 8, "#FF8A6B", "#E2694B"),
                Scenic.Box(92, -77, 52, 88, 8, "#7CCBFF", "#4AA6EC"),
                asleep,
                Later(Group("plays", 0, -94, 0, 0, new Instead { of = asleep }, Pic("🐱", 0, 0, 100))),
                Pic("open basket", 0, 64, 267),
                Pic("basket lid", 0, 79, 280),
            ]),
            ("over", [Pic("open basket", 0, -95, 165), Pic("basket lid", 0, -87, 175), Named("plays", Flying(-8, 38, 138))]),
        ];
        // The place in this row decides the colour: hill gets wool 0, in gets 1, on gets 2, over
        // gets 3 and under gets 4. Changing the order changes whose wool is whose, also in the
        // feast below.
        string[] cards = ["hill", "in", "on", "over", "under"];
        // Made into an array, because the loop adds to these cards and DragThem must get the same
        // ones. A bare query would make fresh cards without wool.
        var looks = cards.Select(c => DragCard(c, 260, 130, longest: 5)).ToArray();
        foreach (var (i, card) in looks.Index())
        {
            // The thread begins behind the card.
            card.Add(Later(Group("right", 0, 0, 260, 130)), 0);
            // The card is 130 high, so its upper edge is at 65, and the ball at 96 hangs just
            // above it.
            card.Add(Pic($"wool {i}", 0, 96, 84));
        }
        // The part gets the same colours that the balls are painted with, so thread and ball
        // agree.
        var part = new C4_L03_V7 { colors = wool };
        // A panel is named after its word, and so is the card that belongs there. Hill and over
        // are outdoors and get the meadow behind them; the other three get the room. The pairs
        // stand in another order than the cards, so cards and panels don't lie in line.
        var scene = DragThem(part, [.. cards.Select(c => new Card { _identifier = c })], looks,
            [.. pairs.Select((p, i) => Panel(p.Name,
                0, 0, 345, 380, Scenic.Pastels[i],
                Group("view", 0, 0, 309, 344, new Picture(p.Name is "hill" or "over" ? "meadow corner" : "room corner") { KeepAspect = false, Touchable = false }),
                Group("picture", 0, -6, 0, 0, p.Picture).Sized(1.12f)).Framed("#C98E5C"))],
            []);
        // Card and place have the same name here, hence "on,on".
        part.problems =
        [
            Heard("All cats want wool! This one is {0} the basket.", "on", "on,on", isWritten: true),
            Heard("Who is asleep {0} the basket?", "under", "under,under"),
            Heard("No cat is here, only a green {0}!", "hill", "hill,hill"),
            Heard("I can see a head! The cat is {0} the basket.", "in", "in,in"),
            Heard("And this cat flies {0} the basket.", "over", "over,over"),
        ];
        // Can be added only when the scene is there, since it looks up its places and cards to
        // take their room. Everybody has the wool that was won before: the cat on the basket wool
        // 2, the one in it wool 1, the flying one wool 3, the one under it wool 4, and the sheep
        // wool 0.
        part.feast = scene.Add(Later(Group("feast", 0, 0, 0, 0,
            new Instead { of = scene["places"] },
            new Instead { of = scene["cards"] },
            AsOne(Pic("wool 2", -660, -150, 340), Friend("🐈", -660, Pose.Cheer, 1, 0)).Bobs(0, 24, at: .1f),
            Pic("🐱", -235, -20, 270).Bobs(0, 50, at: .1f),
            Pic("open basket", -235, -130, 430),
            Pic("wool 1", -235, 135, 130).Bobs(0, 110, at: .1f),
            Scenic.Stroke("M 215 -120 C 330 20 120 100 240 210", 12, wool[3]),
            Flying(215, 215, 290).Bobs(0, 40, at: .1f),
            Pic("wool 3", 245, -240, 190).Turns(-360, seconds: 2),
            Pic("🐱", 690, -215, 190).Bobs(0, 14, at: .1f),
            Pic("wool 4", 815, -275, 90),
            Pic("open basket", 690, -30, 380).Turned(180),
            Friend("🐑", 690, Pose.Cheer, .6f, 62).Bobs(0, 30, at: .1f),
            Pic("wool 0", 480, -280, 120).Turns(360, seconds: 2))));
        return scene.Lying(Group("room", 0, 0, 0, 0, MousePlaces.EmptyRoom("#DDF3E4")));
    }

    /// <summary>
    /// The index ties together the sprites "wool 0" to "wool 4", the cards in V7 and the thread of
    /// the flying cat at the feast. Paint makes as many balls as there are colours, and V7 needs
    /// one for each of its five cards.
    /// </summary>
    static readonly Color[] wool = ["#5CCB72", "#FF9F43", "#58A8FF", "#B58CF5", "#FF7FB0"];

    public Node V8()
    {
        (string Name, Sprite Picture)[] first =
            [("ambulance", "🚑"), ("cat", "🐈"), ("fish", "🐠"), ("ball", "⚽")];
        (string Name, Sprite Picture)[] second =
            [("plane", "✈️"), ("duck", "🦆"), ("bus", "🚌"), ("mouse", Doing("mouse", Pose.Stand))];
        var part = new C4_L03_V8();
        // The first five problems use the things of the first tray and the other five those of the
        // second. A problem moved across that border would ask for something that isn't on the
        // table.
        part.problems =
        [
            Ask("Apples for Bear! Put the ambulance on the hill.", "ambulance,hill"),
            Ask("Sh! The cat wants to sleep in the basket.", "cat,basket"),
            Ask("Throw the ball over the tree!", "ball,tree"),
            Ask("Splash! The fish lives under the bridge.", "fish,bridge"),
            Ask("Meow! The cat wants to sing on the bridge.", "cat,bridge top"),
            Ask("Look up! Fly the plane over the tree.", "plane,tree"),
            Ask("Quack! The duck wants to swim under the bridge.", "duck,bridge"),
            Ask("Beep, beep! Put the bus on the bridge.", "bus,bridge top"),
            Ask("The duck flies over the tree. Put the bus under the bridge.", "duck,tree,bus,bridge"),
            Ask("Put the mouse in the basket, and the plane on the hill.", "mouse,basket,plane,hill"),
        ];
        // Both sets go into one list, the first at 0 to 3 and the second at 4 to 7. Tray cuts its
        // four out of it by that number, so both sets have to keep four things.
        Things(part, [.. first, .. second], 235);
        Node Tray(string name, int from) => Group(name,
            0, 0, 0, 0,
            part.dragItemList.Skip(from).Take(4).Select((t, i) => Home(t, -140 + i * 275, -262)));
        // "Bridge" has to stay the third place: the scene takes it out by index 2 to put it behind
        // the stone bridge. The welcomes cover the twelve pairs that the problems ask for.
        PlacesFor(part,
            Free("hill", 700, 250,
                ("ambulance", Pic("🚨", 10, 112, 90)),
                ("plane", Pic("🚩", -120, -62, 150))),
            Free("bridge top", 53, 312,
                ("cat", Pic("🎶", -125, 40, 110)),
                ("bus", Pic("🐑", 0, 115, 130))),
            Free("bridge", -100, -22,
                ("fish", AsOne(Pic("💦", -130, -40, 90), Pic("💦", 130, -40, 90))),
                ("duck", AsOne(Pic("🐥", -130, -50, 80), Pic("🐥", 130, -50, 80))),
                ("bus", AsOne(Pic("💦", -130, -40, 90), Pic("💦", 130, -40, 90)))),
            Free("basket", 430, 42,
                ("cat", Pic("💤", 95, 95, 100)),
                ("mouse", Pic("🧀", 112, 10, 110))),
            Free("tree", -420, 385,
                ("ball", Pic("🎈", 130, 30, 120)),
                ("plane", Pic("🐦", -170, -30, 110)),
                ("duck", Pic("🎈", 130, 30, 120))));
        // Tray takes its things out of dragItemList and puts them at x -140, 135, 410 and 685. The
        // second tray is made now as well but hidden by Later until its turn.
        part.drag_1 = Tray("first things", 0);
        part.drag_2 = Later(Tray("second things", 4));
        // Where they hang, counted from the middle of a tree that is 400 high.
        Vector2[] apples =
            [
                new(-70, 80),
                new(70, 90),
                new(0, 30),
                new(-110, 20),
                new(110, 20),
                new(0, 130),
                new(-60, -30),
                new(60, -30),
                new(-104, 66),
                new(106, 66),
            ];
        // Kept as an array, because the apples that fall must refer to the very nodes that hang in
        // the tree. The first, at (-70, 80), hangs at (-507.5, 134.4). There are ten apples for
        // ten problems, and the heap below has ten places too, in rows of 4, 3, 2 and 1; the last
        // is the top one at (-396, -162).
        var hanging = apples.Select(at => Pic("🍎", -420 + at.X * 1.25f, 40 + at.Y * 1.18f, 76)).ToArray();
        // Four of them lie on the grass, and the others on top.
        Vector2[] heap =
            [
                .. Enumerable.Range(0, 4).SelectMany(row =>
                    Enumerable.Range(0, 4 - row).Select(i => new Vector2(-480 + i * 56 + row * 28, -318 + row * 52))),
            ];
        // The third place lies between pond and stone bridge, and the others follow behind the
        // open basket. A fallen apple starts where its hanging one was, takes its place and moves
        // to the heap. It is tied to i + 1, so apple 0 goes with the first right answer, and as
        // the heap is filled from the lowest row, none lands before those beneath it. On the last
        // page nine apples lie there and the tenth moves: it starts at .8, takes .5 and leaves at
        // 1.3, just when Bear gets one in his hand. At 2.2 he eats.
        return On(Place.Farm, WithCounter(Scene(part,
        [
            .. new Vector2[] { new(-850, 60), new(-190, 50), new(230, 45), new(560, 95), new(735, 130), new(905, 95) }.Select(at => Pic("🌳", at.X, at.Y, at.X > 500 ? 340 : 250)),
            Grounds.Stretched("lawn", 0, -305, 1924, 480, Color.White),
            Pic("hill", 700, 85, 500),
            Pic("scenery/pond", 53, -105, 720).Floating(),
            // Through its arches one sees what is under it.
            part.slotItemList[2],
            Pic("scenery/stone bridge", 53, 64, 680),
            Pic("🌳", -420, 30, 520),
            Scenic.Oval(430, -134, 310, 44, "#1F3A5F40"),
            BackRim(430, 12, 340),
            Group("places", 0, 0, 0, 0, part.slotItemList.Where((_, i) => i != 2)),
            // In front of what lies in it.
            Pic("open basket", 430, -8, 340),
            Friend("bear", -735, Pose.SitOnTheGround, .72f, -330).Feels(Feeling.Happy),
            Pic("red foot", -587, -258, 96),
            Group("apples", 0, 0, 0, 0, hanging),
            // With every right answer one of them falls down to Bear.
            Group("fallen", 0, 0, 0, 0, hanging.Select((apple, i) => Named($"apple {i}", Pic("🍎", apple.Position.X, apple.Position.Y, 76)
                .With(new Instead { of = apple })
                .Moves(heap[i].X, heap[i].Y, 0, .6f)).With(i + 1))),
            part.drag_1,
            part.drag_2,
        ]), part,
            Page(Place.Farm,
                [Big("🚑", -700, -190, 380),
                Friend("jun", -340, Pose.Clap, .9f),
                Pic("🌳", 170, 90, 860),
                // He begins with the one on top.
                .. heap.Take(9).Select(at => Pic("🍎", 640 + at.X * 1.1f, 10 + at.Y, 84)),
                Big("🍎", 206, -115, 84).Moves(480, -110, .8f, .5f).Leaves(1.3f),
                Friend("bear", 560, Pose.PointUp, 1.05f).Feels(Feeling.Happy).Gets("🍎", 1.3f).Does(Pose.Eat, 2.2f),
                Friend("🐈", 850, Pose.Sit, .75f)])))
            .Ends("bear happy", "Red apples! The best medicine for my foot.");
    }

    /// <summary>
    /// Runs before other code of the module, so V7 finds its two backgrounds and its balls of wool
    /// by name.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("meadow corner", 512, canvas =>
        {
            // Everything after this is cut to the round corners. So the sky, the countryside and
            // the lawn may be far wider than the canvas and show just their middle.
            canvas.ClipRoundRect(new(new(0, 0, 512, 512), 30), antialias: true);
            Drawn.Fill(canvas, "M -40 -40 H 552 V 552 H -40 Z", "#86CEFF", "#E6F7FF");
            ((Sprite)"scenery/cloud").Paint(canvas, SKRect.Create(20, 60, 220, 110));
            ((Sprite)"scenery/countryside").Paint(canvas, SKRect.Create(-500, 210, 1440, 300));
            ((Sprite)"scenery/lawn").Paint(canvas, SKRect.Create(-300, 390, 1100, 200));
        });
        Sprite.Paint("room corner", 512, canvas =>
        {
            canvas.ClipRoundRect(new(new(0, 0, 512, 512), 30), antialias: true);
            Drawn.Fill(canvas, "M -40 -40 H 552 V 552 H -40 Z", "#FFEBD2", "#FFD9B8");
            foreach (var at in InRows(12, 4, 150, 150, 256, 180)) Drawn.PutAround(canvas, "scenery/paper twigs", at.X, at.Y, 150);
            ((Sprite)"scenery/boards").Paint(canvas, SKRect.Create(-450, 390, 1400, 250));
            // Multiply darkens the boards with the stain and lets their pattern show through. A
            // plain fill would cover it. The rectangle is given by its edges, so it ends at 512,
            // while SKRect.Create above takes a width and a height.
            using var stain = new SKPaint { Color = (Color)"#F2BE8C", BlendMode = SKBlendMode.Multiply };
            canvas.DrawRect(new(0, 390, 512, 512), stain);
            // The strip from 372 to 394 is drawn last and hides the edge at 390, where wall and
            // boards meet.
            Drawn.Fill(canvas, "M -40 372 H 552 V 394 H -40 Z", "#FFFDF8", "#EDE4F0");
        });
        // Each turn of the loop has its own color, so every routine keeps the right one even if it
        // is run later.
        foreach (var (i, color) in wool.Index()) Sprite.Paint($"wool {i}", 256, canvas =>
        {
            // Two half circles of radius 120 around (128, 128) make the ball. The threads over it
            // are a darker shade of the same colour, so a new colour in wool needs nothing more
            // here.
            Drawn.Fill(canvas, "M 128 8 A 120 120 0 0 1 128 248 A 120 120 0 0 1 128 8 Z", color.Lighter(.2f), color.Darker(.12f));
            Drawn.Line(canvas, "M 40 90 Q 120 20 214 80 M 22 130 Q 120 50 232 122 M 26 168 Q 120 90 228 166 M 90 236 Q 60 150 110 40 M 150 238 Q 130 160 170 60",
                color.Darker(.2f), 9);
        });
    }
}
