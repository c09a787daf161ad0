/*
 * Builds the stages for three steps of a lesson about feelings: twenty acted pages, a card game
 * about feelings that follow one another, and a quiz about the fitting thing to say. V2, V3 and V4
 * each make the part that runs the step and the nodes that it shows, so part and stage hold the
 * same node objects. The parts later reach these nodes by name, such as "heads", "question" and
 * "right", or by their position in a list, so names and order here must agree with the part
 * classes. The private helpers compose pictures that recur. V3 and V4 also join their game,
 * through After, to a few acted pages.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Each feeling has a story, a face, and a sentence that helps.
public sealed partial class C12_L18
{
    // What happens in a place that stays.
    static Node Act(params IEnumerable<IPiece?> with) => new Node("act") { With = { with } }.Fill();

    /// <summary>Mouse hasn't put candles on it yet. It stands on y.</summary>
    static Node Cake(float x, float y, float size) => Group("cake", x, y + size * .29f, size, size * .58f, new Mask(), Pic("🎂", 0, size * .18f, size).Floating());

    // Who sits in it looks out of its first window.
    static Node Train(params IEnumerable<IPiece?> passengers) => Group("train", 0, 0, 0, 0, Near("green train", -360, 20, 2500),
        Group("window", 264, 72, 300, 168, [new Mask { Radius = 26 }, Box(0, 0, 300, 168, 0, "#BFE6FA", "#8FC6E8"), .. passengers]));

    /// <summary>
    /// The ice cream on its own, for pictures in which nobody holds it. Where Mei holds it,
    /// FiveBalls goes to Friend as the thing in her hand instead.
    /// </summary>
    static Node Five(float x, float y, float size) => Pic(FiveBalls, x, y, size).Floating();

    // Her only ball is no larger than one of Mei's.
    static Node OneScoop(float x, Feeling feels) => Group("one scoop", x, -390, 0, 0, Friend("rabbit", 0, Pose.Hold, 1.35f, 0).Feels(feels), Pic(OneBall, 0, 350, 290).Floating());

    // Torn trousers lie round the ankles.
    static Node Fallen(Node who, float x, float size, Color cloth) => AsOne(
        AsOne(Oval(0, 0, 330, 84, cloth.Darker(.35f), cloth.Darker(.5f))).At(x, -278).Sized(size), who,
        AsOne(
            Cut("M -165 0 Q 0 66 165 0 L 182 66 Q 176 112 104 108 Q 34 106 0 74 Q -34 106 -104 108 Q -176 112 -182 66 Z", 4, cloth.Lighter(.12f), cloth.Darker(.15f)),
            Stroke("M -164 8 Q 0 74 164 8", 18, cloth.Darker(.35f)), Stroke("M -140 62 Q -112 84 -84 66 M 150 58 Q 132 84 112 88 M 0 46 L 0 74", 7, cloth.Darker(.35f)),
            Cut("M 44 52 L 66 62 L 60 74 L 84 84 L 104 58 L 92 52 L 108 36 L 84 42 L 74 32 L 66 46 Z", 2, "#FFE3D0"), Oval(0, -42, 26, 26, "#FFD766", "#E0A02F")).At(x, -278).Sized(size));

    /// <summary>
    /// Lays four patches over the fox, two by two. The offsets fit a fox who stands at y -370 in
    /// about size 1.45, and they aren't read from the node, so x must repeat the fox's own x and
    /// down must be his y plus 370. A fox at -60, -390 needs x -60 and down -20, which puts the
    /// patches at x -124 and 2 and at y -265 and -185.
    /// </summary>
    static Node Hearts(Node fox, float x, float down = 0) => AsOne(fox, AsOne(new[] { (-64f, -245f), (62, -245), (-64, -165), (62, -165) }.Select(h => Patch(x + h.Item1, h.Item2 + down, 74))));

    /// <summary>
    /// Four stories of five pages, in this order: the cake, the trousers, the ice cream, the train.
    /// C12_L18_V2 finds the place by dividing the page number by five, so page 7, where Fox is
    /// embarrassed, gives 1, the street. A page put in or taken out would shift every later story
    /// against its place, so each story has to keep exactly five.
    /// </summary>
    public Node V2()
    {
        // Each entry holds who speaks and in what mood, the lines, and the picture. ActedPages
        // shows the picture whose index is the present page and hides the others. Children of a
        // picture whose names end in a number would come and go with the lines, but here each page
        // has one line and needs no such names.
        var part = new C12_L18_V2
        {
            data = Told(
                ("bear happy", ["Today there's honey cake!"], Act(Table(400, -390, 760, 240), Cake(400, -150, 560), Friend("bear", -420, Pose.Beg, 1.4f, -390).FacingRight())),
                ("bear happy", ["I'll eat it slowly."], Act(Table(480, -390, 760, 240), Cake(480, -150, 600), Friend("bear", -330, Pose.Run, 1.4f, -390).FacingRight().Moves(60, -390, .2f, 1.6f))),
                ("bear surprised", ["Where is it?"], Act(Table(400, -390, 760, 240), Stretched("crumbs", 400, -120, 520, 150), Friend("bear", -330, Pose.Head, 1.4f, -390))),
                ("bear sad", ["I'm so disappointed."], Act(Friend("bear", 0, Pose.SitOnTheGround, 1.7f, -390), Stretched("crumbs", 680, -330, 460, 140))),
                ("mouse friendly", ["I only moved it. It needed candles!"], Act(Friend("bear", -560, Pose.Cheer, 1.2f, -390), Pic("🎂", 330, 170, 480).Floating(), Friend("mouse", 330, Pose.Cheer, 1.2f, -410))),

                ("fox proud", ["Ladies and gentlemen!"], Act(Friend("mei", -640, Pose.Clap, 1.1f, -390), Friend("jun", 640, Pose.Clap, 1.1f, -390), Friend("fox", 0, Pose.Cheer, 1.25f, -390, wears: "🎩"))),
                ("fox surprised", ["Krrrk!"],
                    Act(Friend("jun", -680, Pose.Mouth, 1.1f, -390).Feels(Feeling.Surprised), Friend("fox", 0, Pose.Bow, 1.5f, -390),
                        Cut("M -70 -50 L -16 -26 L 6 -66 L 34 -20 L 80 -34 L 52 14 L 84 54 L 22 40 L -6 72 L -30 34 L -80 44 L -48 4 Z", 6, "#FFD1DC", "#F7A9BC").At(-70, -250).Comes(.1f),
                        Pic("❤️", -68, -250, 62).Floating().Comes(.1f))),
                ("fox shy", ["My trousers! I'm so embarrassed."], Act(Friend("jun", -660, Pose.Mouth, 1.1f, -390), Fallen(Friend("fox", 60, Pose.Eyes, 1.45f, -390).Wears(Clothes.Shorts), 60, 1, "#3F6FC4"))),
                ("mum friendly", ["Don't worry. It happens to kings, too."], Act(Friend("mum", -400, Pose.Hold, 1.2f, -390, "🧵"), Fallen(Friend("🤴🏻", 440, Pose.Eyes, 1.15f, -390).Wears(Clothes.Shorts), 440, .85f, "#8E3FC9"))),
                ("fox proud", ["Now they've got hearts on them!"],
                    Act(Hearts(Friend("fox", -60, Pose.Stand, 1.45f, -390), -60, -20),
                        Pic("❤️", 480, 130, 330).Floating().Bobs(0, 50, .2f), Pic("❤️", -560, 200, 260).Floating().Bobs(0, 50, .5f))),

                ("rabbit", ["Mei's ice cream has five scoops."], Act(Friend("mei", -330, Pose.Hold, 1.55f, -400, FiveBalls), Friend("rabbit", 520, Pose.Stand, 1.15f, -390).Feels(Feeling.Surprised))),
                ("rabbit sad", ["Mine has one."], Act(Friend("mei", -500, Pose.Hold, 1.4f, -390, FiveBalls), OneScoop(330, Feeling.Sad))),
                ("rabbit angry", ["I'm not jealous."], Act(Friend("mei", -560, Pose.Hold, 1.25f, -390, FiveBalls).Feels(Feeling.Yummy), OneScoop(240, Feeling.Angry))),
                ("rabbit angry", ["I'm just very, very jealous."],
                    Act(Friend("mei", -640, Pose.Hold, 1.1f, -390, FiveBalls).Feels(Feeling.Surprised), OneScoop(220, Feeling.Angry).Trembles(),
                        Pic("smoke", -130, 300, 300).Floating().Turned(50).Comes(.2f), Pic("smoke", 570, 300, 300).Floating().Turned(-50).Comes(.2f))),
                ("mei friendly", ["Good. I can't finish it alone."], Act(Five(0, 20, 800), Friend("mei", -520, Pose.Eat, 1.2f, -390, "🥄"), Friend("rabbit", 540, Pose.Eat, 1.15f, -390, "🥄"))),

                ("mum worried", ["Where's Teddy?"], Act(Friend("mum", -340, Pose.Head, 1.3f, -390), Pic("🧳", 380, -160, 480), Pic("❓", 380, 240, 260).Floating())),
                ("mum scared", ["Stop the train!"], Act(Train(Friend("teddy", 0, Pose.Wave, .62f, -150)).Moves(330, 0, .2f, 2.4f), Friend("mum", -760, Pose.Push, 1.2f, -390).AtIt().FacingRight().Feels(Feeling.Scared).Moves(-420, -390, .2f, 2))),
                ("👮🏾‍♂️", ["Is this gentleman yours?"], Act(Friend("👮🏾‍♂️", -300, Pose.Stand, 1.1f, -390), Friend("teddy", 110, Pose.Wave, .8f, -390), Friend("mum", 560, Pose.Clap, 1.15f, -390))),
                ("mum content", ["Oh! I'm so relieved!"], Act(Together("mum", Pose.Hug, "teddy", 0, 1.25f, -390), Pic("💗", 480, 230, 300).Floating().Comes(.2f))),
                ("pip surprised", ["The whole train has waited for a teddy!"], Act(Train(Friend("bear", -72, Pose.Stand, .42f, -205), Friend("panda", 72, Pose.Stand, .42f, -205)), Friend("pip", -640, Pose.Head, 1.4f, -390), Together("mum", Pose.Hug, "teddy", 660, 1.05f, -390)))),
        };
        // The places stand before the pictures in the list, and their order is the order of the
        // stories. Only the kitchen is there at first, and from then on ShowContent chooses among
        // the children of "heads". Four places are enough for 4 * 5 = 20 pages, and with a 21st
        // page Lacks would report a missing place. The pictures are taken from part.data, so that
        // what the part switches on and off is what stands on the stage.
        return Scene(part,
        [
            Named("heads", new Node { With =
            {
                new[] { Place.Kitchen, Place.Street, Place.Park, Place.Station }.Select((place, i) => i == 0 ? View(place, 1.4f, 0, 60) : Later(View(place, 1.3f, 0, 60))),
            } }.Fill()),
            .. part.data.Select(d => d.obj),
        ]);
    }

    /// <summary>
    /// Eight situations with two feelings each, played as sixteen places for a word. TellQuestion
    /// shows one panel and its first picture with three words. A card that fits shows the "right"
    /// child of its place and raises currentRightCount. After 1.2 seconds Offer brings the second
    /// picture with its own three words, and the second fitting card closes the question and leads
    /// to the next one two seconds later.
    /// </summary>
    public Node V3()
    {
        // Stands at the left, at -540, since the one whose feeling is asked for stands at -540 or
        // -560 in all the first pictures.
        static Node Shy(string who) => Friend(who, -540, Pose.Mouth, 1.48f, -370).Feels(Feeling.Shy);
        // Who is relieved has a hand on the heart and lets out a long breath.
        static Node Phew(float x, float y) => Pic("💨", x, y, 260).Floating().Moves(x + 50, y, .2f, .8f);
        // One wing picture serves for both sides: it is mirrored for the right one, and the two
        // stand 200 to either side of the cake and 50 above its middle. AsOne makes them a single
        // node, so that Bobs moves cake and wings together. The mouse that comes with the right
        // word is placed at the same x, 560, so the two must be moved together.
        static Node Winged(float y) => AsOne(Pic("🪽", 760, y + 50, 280).Mirrored().Turned(40).Floating(), Pic("🪽", 360, y + 50, 280).Turned(-40).Floating(), Pic("🎂", 560, y, 380).Floating());
        // What somebody feels first, what comes then, and what the second word still brings.
        (string First, string Before, Node Sad, string Then, string After, Node Glad, IPiece More)[] asked =
        [
            ("What if I fall?", "nervous", High(Bathes("fox", -540, Pose.Knees, 1.45f, -350).Feels(Feeling.Scared).FacingRight().Trembles()),
                "Phew!", "relieved", Pool(Mood.Day, [Bathes("fox", -500, Pose.Promise, 1.5f, -480).Feels(Feeling.Content)], Phew(-230, 60)), Pic("towel", 600, -60, 460).Floating().Comes(.1f)),
            ("The plate is empty!", "disappointed", View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -540, Pose.Stand, 1.5f, -370).Feels(Feeling.Sad), Pic("crumbs", 560, -130, 560)),
                "A cake with wings? Wow!", "amazed", View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -540, Pose.Ears, 1.5f, -370).Feels(Feeling.Surprised), Winged(-170).Bobs(0, 40, .2f)), Friend("mouse", 560, Pose.Wave, .48f, -10).Meant()),
            ("Yours is much bigger!", "jealous", View(Place.Beach, 1.4f, 0, 60, Friend("rabbit", -560, Pose.Hold, 1.3f, -370, "🍦").Feels(Feeling.Angry), Five(420, -30, 560), Friend("mei", 740, Pose.Stand, 1.05f, -360)),
                "Phew, there's a spoon for me.", "relieved", View(Place.Beach, 1.7f, 0, 60, Five(-420, -40, 680), Friend("rabbit", 460, Pose.SitOnTheGround, 1.2f, -370).Feels(Feeling.Content), Phew(190, -70)), Pic("🥄", -110, -10, 330).Mirrored().Floating().Comes(.1f)),
            ("Phew, nobody is here.", "relieved", View(Place.Street, 1.3f, 0, 60, Hearts(Friend("fox", -540, Pose.Promise, 1.48f, -370).Feels(Feeling.Content), -540), Phew(-250, 130)),
                "Oh no! They've all seen my hearts!", "embarrassed",
                View(Place.Street, 1.6f, 0, 60, Hearts(Friend("fox", 0, Pose.Eyes, 1.48f, 0), 0, 370).Sized(.8f).At(-100, -370), Friend("mei", -680, Pose.Mouth, 1.05f, -370), Friend("jun", 420, Pose.Laugh, 1, -370), Friend("panda", 760, Pose.Mouth, 1, -370)),
                Pic("👀", 190, 260, 220).Floating().Comes(.1f)),
            ("So many people? Wow!", "amazed",
                View(Place.Theatre, 1.5f, 0, 60, Friend("jun", -540, Pose.Head, 1.5f, -370).Feels(Feeling.Surprised), Friend("bear", 260, Pose.Clap, .88f, -370),
                    Friend("mei", 550, Pose.Clap, .92f, -370), Friend("pip", 820, Pose.Clap, .98f, -370)),
                "And my song is next …", "nervous", View(Place.Theatre, 1.3f, 0, 60, Pic("🎤", -520, -90, 500), Friend("jun", 300, Pose.Knees, 1.3f, -370).Feels(Feeling.Worried).Trembles()),
                Friend("mouse", -130, Pose.Clap, .8f, -380)),
            ("No letter again.", "disappointed", View(Place.Hills, 1.3f, 0, 60, Friend("mouse", -540, Pose.Stand, 1.95f, -370).Feels(Feeling.Sad), Pic("📭", 560, -90, 560)),
                "A whale has brought it? Wow!", "amazed", View(Place.Sea, 1.2f, 0, 60, Pic("🐋", -440, -110, 760).Mirrored().Floating(), Friend("mouse", 500, Pose.Cheer, 1.6f, -370).Feels(Feeling.Surprised)), Pic("✉️", -60, -190, 280).Floating().Comes(.1f)),
            ("That bike can fly? Wow!", "amazed",
                View(Place.Playground, 1.2f, 0, 60, Friend("bear", -560, Pose.Head, 1.5f, -370).Feels(Feeling.Surprised), Pic("☁️", 600, -290, 480).Floating(),
                    Friend("jun", 600, Pose.RideABike, .82f, -250).Meant().Bobs(0, 50, .2f)),
                "Mine can't. I'd like his!", "jealous", View(Place.Playground, 1.4f, 0, 60, Friend("bear", 380, Pose.Refuse, 1.25f, -370).Feels(Feeling.Angry), Pic("🚲", 770, -240, 330), Pic("☁️", -520, -250, 560).Floating(),
                    Friend("jun", -520, Pose.RideABike, .9f, -200).Meant().Bobs(0, 50, .2f)), Pic("⭐", -200, 130, 190).Floating().Comes(.1f)),
            ("I've called our teacher Mum!", "embarrassed", View(Place.Classroom, 1.4f, 0, 60, Shy("panda"), Friend("owl", 580, Pose.Stand, 1.05f, -370).Feels(Feeling.Surprised)),
                "Phew, she laughed, too.", "relieved", View(Place.Classroom, 1.7f, 0, 60, Friend("panda", -540, Pose.Promise, 1.48f, -370).Feels(Feeling.Content), Phew(-250, 130), Friend("owl", 420, Pose.Laugh, 1.35f, -370)), Pic("💗", 80, -80, 240).Floating().Comes(.1f)),
        ];
        // One card for each word, used again in all the questions, because Offer shows the cards
        // anew each time. Every feeling in asked and every word from Choices must be spelled
        // exactly like one of these, for a place accepts a card only when the two strings are
        // equal. The order counts as well, since it decides where a card has its home.
        string[] feels = ["nervous", "disappointed", "jealous", "relieved", "amazed", "embarrassed"];
        (string Name, Node Slot)[] slots = [.. asked.SelectMany(a => new[] { (a.Before, Slot(a.Before)), (a.After, Slot(a.After)) })];
        // These lists are tied together by index. There is one problem for each pair, but two
        // entries in slotItems, slotItemList and choices, first feeling before second. The second
        // picture of question 3 therefore uses entry 2 * 3 + 1 = 7, "embarrassed". The cards in
        // dragItems and dragItemList must likewise keep the same order as each other.
        var part = new C12_L18_V3_CardDrag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask("", $"{a.Before},{a.After}"))],
            dragItems = [.. feels.Select(f => new Card { _identifier = f })],
            dragItemList = [.. feels.Select(f => DragCard(f, 520, 130, longest: 12))],
            slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })],
            slotItemList = [.. slots.Select(s => s.Slot)],
            choices = [.. slots.Select(s => Choices(s.Name))],
        };
        // Inside each pair the order "first", "then" matters, because Offer shows the child whose
        // index is the number of places already filled; another child before them would shift the
        // count. The place nodes come from slots, the same objects that the part holds in
        // slotItemList. The homes of the cards repeat after three: i = 1 and i = 4 both give (1 -
        // 1) * 570 = 0, so "disappointed" and "amazed" lie in the middle.
        return On(Place.Beach, Scene(part,
        [
            Named("question", new Node { With =
            {
                asked.Select((a, i) => Later(new Node("pair") { With =
                {
                    Half("first", a.Sad, a.First, slots[2 * i].Slot, null),
                    Later(Half("then", a.Glad, a.Then, slots[2 * i + 1].Slot, Later(AsOne(a.More)))),
                } }.Fill())),
            } }.Fill()),
            // Two words share each place; they are never offered together.
            .. part.dragItemList.Select((card, i) => Home(card, (i % 3 - 1) * 570, -450)),
        ])).After(new C12_L18_V3(),
            ([("pip happy", "Feelings come in pairs, like socks.")],
                View(Place.Beach, 1.4f, 0, 60, Friend("pip", -440, Pose.Cheer, 1.6f, -390), Box(-30, -60, 30, 700, 10, "#B97B4B", "#8A5A3C"),
                    Box(800, -60, 30, 700, 10, "#B97B4B", "#8A5A3C"), Cord("#F4E3C0", 10, new(-30, 280), new(385, 250), new(800, 280)),
                    Sock(145, "😀").Wobbles(7, .2f), Sock(525, "😟").Wobbles(-7, .2f))),
            ([("pip happy", "First Fox trembled, and then he couldn't stop.")],
                View(new(Place.Sea), 1.3f, 0, 60, Box(-800, -240, 60, 160, 10, "#A8663F"), Box(-260, -240, 60, 160, 10, "#A8663F"), Box(-560, -155, 900, 60, 14, "#D99A62", "#A8663F"),
                    Stretched("scenery/sea", 0, -420, 2000, 440),
                    Bathes("fox", -560, Pose.Knees, 1.1f, -128).Feels(Feeling.Scared).Trembles(), Flies("fox", 400, 90, 1.1f))));

        // Hangs from its upper edge on the cord, with a peg at either side. In the outlines y
        // grows downwards, but for the pieces placed in the group it grows upwards, so the face at
        // -190 lies inside the leg, which is drawn from 0 to 250. The second outline follows the
        // curve of the first to colour the toe, so both must be changed together.
        static Node Sock(float x, Sprite face) => Group("sock", x, 262, 0, 0,
            Cut("M -115 0 H 115 V 250 Q 115 300 160 320 Q 235 355 230 425 Q 225 490 140 490 H 0 Q -115 490 -115 370 Z", 14, "#7BD86A", "#4FB54E"),
            Cut("M 130 305 Q 235 345 230 425 Q 225 490 140 490 H 110 Q 80 400 130 305 Z", 10, "#4B8DF0", "#2F6BD0"), Box(0, -28, 250, 62, 20, "#FFD766", "#F2B93C"),
            Pic(face, 0, -190, 210).Floating(), Box(-70, 8, 26, 84, 8, "#C98E5C"), Box(70, 8, 26, 84, 8, "#C98E5C"));

        // The right word and two wrong ones, one from each of the three homes. "nervous" and
        // "relieved" share the left, "disappointed" and "amazed" the middle, "jealous" and
        // "embarrassed" the right. For "amazed" that gives middle, left, right. The last case
        // serves "jealous" and "embarrassed", which both lie at the right, so "relieved" and
        // "amazed" fill the other two homes. A new word or a changed list has to keep this, or two
        // cards would lie on one another.
        static string Choices(string answer) => answer switch
        {
            "nervous" => "nervous,amazed,embarrassed",
            "relieved" => "relieved,disappointed,embarrassed",
            "disappointed" => "disappointed,relieved,embarrassed",
            "amazed" => "amazed,nervous,jealous",
            _ => $"{answer},relieved,amazed",
        };

        // What is seen, what is said there, and the place for the feeling.
        static Node Half(string name, Node seen, string says, Node slot, Node? more)
        {
            // The extra picture is tied to the "right" child, which the place shows when the
            // fitting card is dropped, so it comes with the solved word and not with the picture.
            // Only the second half of a pair hands one in; the first half passes null.
            if (more is not null) slot["right"].Add(new ComesAlive { Does = more });
            return new Node(name) { With = { seen, more, Pill("thought", -290, 340, 60, 50, Color.White), Pill("thought", 80, 440, 820, 130, Color.White, Text(says, 54, 0, 0, 780, 120, weight: 800)), slot } }.Fill();
        }

        // A fresh node for each use, because a feeling such as "relieved" is wanted in four
        // different pictures. The child called "right" covers the yellow field and stays hidden
        // until the card fits. Take looks at it to ignore a further card, and Lacks reports a
        // place without it. With its middle at 725 and a width of 430 the field begins at 510,
        // just beside the thought, which ends at 490.
        static Node Slot(string feeling) => Group(feeling, 725, 440, 430, 130,
            new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow },
            Later("right", Panel("", 0, 0, 430, 130, Color.Green, new PopUp(), Text(feeling, 62, 0, 0, 420, color: Color.White, weight: 800))));
    }

    /// <summary>
    /// Four situations, each with one fitting sentence and two others. After a wrong choice the
    /// quiz shows the sign, waits a second and then tells that page's own reason, unless Round has
    /// changed meanwhile; the question stays open.
    /// </summary>
    public Node V4()
    {
        // Adds the reply to a wrong choice to the page that Riddle makes. The two sentences that
        // don't fit come in one string, parted by a comma. Whatever is handed over as happens
        // belongs to the right answer.
        static QuestionPage Says(string line, string answer, string others, string right, string wrong, Node page, params IReadOnlyList<IPiece?> happens) =>
            AnswerOnBoard.Riddle(line, answer, others, right, page, happens) with { Wrong = wrong };
        // These are kept in variables because a page needs the same object twice: once in its
        // picture, and once in Instead, which names what has to give way. Fox and Jun are joined
        // into one node so that one Instead covers both, and so is all that belongs to the dive.
        // The diving mouse leaves and the swimming one appears at the same number, 3, so change
        // both together. The cone is never replaced and stays in the picture.
        Node snail = Friend("snail", -420, size: 1.2f, y: 85).FacingRight().Feels(Feeling.Scared).Trembles().Meant(), foot = AsOne(Friend("fox", -480, Pose.SitOnTheGround, 1.5f, -360).Feels(Feeling.Cries), Friend("jun", -215, Pose.Stand, 1.1f, -350).Turned(-12).Feels(Feeling.Surprised)),
            cone = Pic(FiveBalls, 60, 40, 620).Floating(), rabbit = Friend("rabbit", -500, Pose.Stand, 1.15f, -390).Feels(Feeling.Angry), mouse = AsOne(Dives("mouse", -360, 85, 1.4f).Leaves(3), Splash(-330, -150, 620),
                Bathes("mouse", -330, Pose.Cheer, 1.7f, -470).Appears(3), Near("swell", -330, -160, 680));
        // The order of the pages is also the order of the replies below. Each list of what happens
        // starts with Instead, followed by what takes the old figure's place. The happy snail
        // begins at -420, 85 in size 1.2, exactly where the trembling one was, and only then
        // slides to 130, -350, so a change to one start has to be made to the other.
        QuestionPage[] pages =
        [
            Says("Snail trembles at the top of the slide.", "Don't worry!", "Well done!, I'm sorry.", "I was so nervous that I trembled. Now I'll slide!", "That won't help her down.",
                View(Place.Park, 1.4f, 0, 60, Pic("🛝", -229, -29, 1300).Floating(), snail), new Instead { of = snail }, Friend("snail", -420, size: 1.2f, y: 85).FacingRight().Feels(Feeling.Happy).Meant().Moves(130, -350, .2f, 1.3f)),
            Says("Mouse has dived for the first time.", "Well done!", "I'm sorry., Don't worry!", "Mouse is amazed at herself.", "She's wet and proud. What would you like to hear?",
                Pool(Mood.Day, [mouse]), new Instead { of = mouse }, Bathes("mouse", -300, Pose.Cheer, 1.4f, -130).Feels(Feeling.Surprised), Pic("🏅", -300, 95, 220).Floating().Comes(.1f),
                Pic("👏", 200, 130, 330).Floating().Comes(.3f).Wobbles(12, .5f)),
            Says("You've stepped on Fox's foot.", "I'm sorry.", "Well done!, Shall we share?", "His foot feels better already.", "Ouch! Try again, and quickly.",
                View(Place.Garden, 1.5f, 0, 60, foot), new Instead { of = foot }, Friend("fox", -420, Pose.SitOnTheGround, 1.5f, -370).Wears(Clothes.Barefoot).Feels(Feeling.Content), Friend("jun", 250, Pose.Promise, 1.15f, -390), Pic("🩹", -200, -330, 120).Floating().Turned(-45).Comes(.2f)),
            Says("You have a big ice cream, and Rabbit looks jealous.", "Shall we share?", "I'm sorry., Don't worry!", "Now two tongues are cold.", "Look at her eyes!",
                View(Place.Beach, 1.4f, 0, 60, rabbit, cone), new Instead { of = rabbit }, Friend("rabbit", -360, Pose.Eat, 1.2f, -390, "🥄").Feels(Feeling.Happy), Pic("❄️", -90, 400, 170).Floating().Comes(.5f)),
        ];
        // Created on its own and kept, because it goes into By and is still given its replies
        // afterwards.
        var part = new C12_L18_V4_Quiz { isRightAnswer = true };
        // Asks with the same array from which the replies are then taken, so reply number i
        // belongs to page i. Both texts are needed for every page, and Says demands them as
        // arguments.
        var quiz = By(part, () => AskOnPages(Place.Playground, "jun", pages));
        (part.rightText, part.wrongText) = ([.. pages.Select(p => p.Reply!)], [.. pages.Select(p => p.Wrong!)]);
        (part.rightText_audio, part.wrongText_audio) = (Spoken(part.rightText), Spoken(part.wrongText));
        part.rightText_audio[0] = Spoken(part.rightText[0], "mouse");
        // The acted pages are run by C12_L18_V4, which takes everything from ActedPages. Its
        // FinishPart asks how many parts its node holds: with more than one it goes on in the way
        // of the base class, and alone it ends the part.
        return quiz.After(new C12_L18_V4(),
            ([("jun happy", "\"You can do it!\" is like a plaster: it works at once.")],
                View(Place.Playground, 1.5f, 0, 60, Friend("jun", -420, Pose.Explain, 1.4f, -390), Friend("mei", 360, Pose.SitOnTheGround, 1.5f, -390).Feels(Feeling.Content),
                    Pic("🩹", 250, -245, 200).Floating().Turned(20).Comes(.3f))),
            ([("mei cries", "Ouch!")], View(Place.Playground, 1.6f, 0, 60, Friend("mei", -260, Pose.SitOnTheGround, 1.6f, -390), Friend("rabbit", 460, Pose.Hold, 1.15f, -390, "🩹").Appears(1))),
            ([("🐌 scared", "That slide is so high that I'm trembling.")], View(Place.Playground, 1.2f, 0, 60, Pic("🛝", 260, 80, 1150), Friend("snail", -640, size: .8f, y: -390).FacingRight().Feels(Feeling.Scared).Trembles())),
            ([("bear yummy", "Mmm!")],
                View(Place.Playground, 1.5f, 0, 60, Friend("fox", -640, Pose.Beg, 1.15f, -390).Feels(Feeling.Hungry), Friend("pip", 660, Pose.Beg, 1.25f, -390).Feels(Feeling.Hungry), Friend("bear", 0, Pose.Eat, 1.4f, -390, "🍔"))));
    }
}
