/*
 * Builds the node trees for three exercises about feelings: told stories in V2, word cards dragged
 * into slots in V3, and a quiz answered with kind words in V4. The three public methods don't call
 * one another; they draw on the static picture helpers of this class. V2 and V3 give the same node
 * instances to their part object and to the scene, so both work on one picture, while V4 gives its
 * part the texts and sound of the question pages. In V3 and V4 the exercise is chained with After
 * behind a few told scenes.
 */
namespace Kestova.Camps;

// Each feeling has a story, a face, and a sentence that helps.
public sealed partial class C12_L18
{
    // What happens in a place that stays.
    static Node Act(params IEnumerable<IPiece?> with) => new Node("act") { With = { with } }.Fill();

    /// <summary>Mouse hasn't put candles on it yet. It stands on y.</summary>
    static Node Cake(float x, float y, float size) => Group("cake", x, y + size * .29f, size, size * .58f, new Mask(), Pic("🎂", 0, size * .18f, size));

    // Who sits in it looks out of its first window.
    static Node Train(params IEnumerable<IPiece?> passengers) => Group("train", 0, 0, 0, 0, Near("green train", -360, 20, 2500),
        Group("window", 264, 72, 300, 168, [new Mask { Radius = 26 }, Box(0, 0, 300, 168, 0, "#BFE6FA", "#8FC6E8"), .. passengers]));

    // So high that only a bucket of sand keeps it upright. Its foot is at y.
    static Node InABucket(float x, float y, float size) => AsOne(Pic(FiveBalls, x, y + size * .58f, size), Pic("🪣", x, y + size * .15f, size * .36f));

    // Mei holds it up as high as she can.
    static Node HighUp(float x, float size, float y = -390, Feeling feels = Feeling.None) =>
        AsOne(Pic(FiveBalls, x + 160 * size, y + 404 * size + 170, 460), Friend("mei", x, Pose.Wave, size, y).Feels(feels).FacingRight());

    // Her only ball is no larger than one of Mei's.
    static Node OneScoop(float x, Node rabbit) => Group("one scoop", x, -390, 0, 0, rabbit, Pic(OneBall, 0, 430, 460));

    // Torn trousers lie round the ankles.
    static Node Fallen(Node who, float x, float size, Color cloth) => AsOne(
        AsOne(Oval(0, 0, 330, 84, cloth.Darker(.35f), cloth.Darker(.5f))).At(x, -278).Sized(size), who,
        AsOne(
            Cut("M -165 0 Q 0 66 165 0 L 182 66 Q 176 112 104 108 Q 34 106 0 74 Q -34 106 -104 108 Q -176 112 -182 66 Z", 4, cloth.Lighter(.12f), cloth.Darker(.15f)),
            Stroke("M -164 8 Q 0 74 164 8", 18, cloth.Darker(.35f)), Stroke("M -140 62 Q -112 84 -84 66 M 150 58 Q 132 84 112 88 M 0 46 L 0 74", 7, cloth.Darker(.35f)),
            Cut("M 44 52 L 66 62 L 60 74 L 84 84 L 104 58 L 92 52 L 108 36 L 84 42 L 74 32 L 66 46 Z", 2, "#FFE3D0"), Oval(0, -42, 26, 26, "#FFD766", "#E0A02F")).At(x, -278).Sized(size));

    /// <summary>
    /// The heart heights fit a fox whose feet are at -370; for other feet, pass the difference as
    /// down. V2's fox at -390 takes -20, and a fox built at 0 takes 370, which lifts the upper row
    /// from -245 to 125. The patches come after the fox, so they lie on top of him.
    /// </summary>
    static Node Hearts(Node fox, float x, float down = 0) => AsOne(fox, AsOne(new[] { (-64f, -245f), (62, -245), (-64, -165), (62, -165) }.Select(h => Patch(x + h.Item1, h.Item2 + down, 74))));

    /// <summary>
    /// Twenty pages make four stories of five: Bear's cake, Fox's trousers, Rabbit's ice cream and
    /// Mum's teddy. An Act page holds figures and props but no surroundings; these come from the
    /// four places under "heads", so stories and places have to stay in the same order.
    /// </summary>
    public Node V2()
    {
        var part = new C12_L18_V2
        {
            data = Told(
                ("bear happy", ["Today there's honey cake!"], Act(Table(400, -390, 760, 240), Cake(400, -150, 560), Friend("bear", -420, Pose.Beg, 1.4f, -390).FacingRight())),
                ("bear happy", ["I'll eat it slowly."], Act(Table(480, -390, 760, 240), Cake(480, -150, 600), Friend("bear", -330, Pose.Run, 1.4f, -390).FacingRight().Moves(60, -390, .2f, 1.6f))),
                ("bear surprised", ["Where is it?"], Act(Table(400, -390, 760, 240), Stretched("crumbs", 400, -120, 520, 150), Friend("bear", -330, Pose.Head, 1.4f, -390))),
                ("bear sad", ["I'm so disappointed."], Act(Friend("bear", 0, Pose.SitOnTheGround, 1.7f, -390).Feels(Feeling.Sad), Stretched("crumbs", 680, -330, 460, 140))),
                ("mouse friendly", ["I only moved it. It needed candles!"], Act(Friend("bear", -560, Pose.Cheer, 1.2f, -390), Pic("🎂", 330, 170, 480), Friend("mouse", 330, Pose.Cheer, 1.2f, -410))),

                ("fox proud", ["Ladies and gentlemen!"], Act(Friend("mei", -640, Pose.Clap, 1.1f, -390), Friend("jun", 640, Pose.Clap, 1.1f, -390), Friend("fox", 0, Pose.Cheer, 1.25f, -390, wears: "🎩"))),
                ("fox surprised", ["Rrrip!"],
                    Act(Friend("jun", -680, Pose.Mouth, 1.1f, -390).Feels(Feeling.Surprised), Friend("fox", 0, Pose.Bow, 1.5f, -390),
                        Cut("M -70 -50 L -16 -26 L 6 -66 L 34 -20 L 80 -34 L 52 14 L 84 54 L 22 40 L -6 72 L -30 34 L -80 44 L -48 4 Z", 6, "#FFD1DC", "#F7A9BC").At(-70, -250).Comes(.1f),
                        Pic("❤️", -68, -250, 62).Comes(.1f))),
                ("fox shy", ["My trousers! I'm so embarrassed."], Act(Friend("jun", -660, Pose.Mouth, 1.1f, -390), Fallen(Blushes(Friend("fox", 60, Pose.Mouth, 1.45f, -390).Wears(Clothes.Shorts)), 60, 1, "#3F6FC4"))),
                ("mum friendly", ["Don't worry. It happens to kings, too."], Act(Friend("mum", -400, Pose.Hold, 1.2f, -390, "🧵"), Fallen(Blushes(Friend("🤴🏻", 440, Pose.Mouth, 1.15f, -390).Wears(Clothes.Shorts)), 440, .85f, "#8E3FC9"))),
                ("fox proud", ["Now they've got hearts on them!"],
                    Act(Hearts(Friend("fox", -60, Pose.Stand, 1.45f, -390), -60, -20),
                        Pic("❤️", 480, 130, 330).Bobs(0, 50, .2f), Pic("❤️", -560, 200, 260).Bobs(0, 50, .5f))),

                ("rabbit", ["Mei's ice cream has five scoops."], Act(HighUp(-280, 1.15f), Friend("rabbit", 480, Pose.Stand, 1.15f, -390).Feels(Feeling.Surprised))),
                ("rabbit sad", ["Mine has one."], Act(HighUp(-540, 1.15f), OneScoop(360, Friend("rabbit", 0, Pose.Hold, 1.35f, 0).Feels(Feeling.Sad)))),
                ("rabbit bored", ["I'm not jealous."], Act(HighUp(-540, 1.15f, feels: Feeling.Yummy), OneScoop(360, Envies(Friend("rabbit", 0, Pose.Hold, 1.35f, 0), -8)))),
                ("rabbit bored", ["I'm just very, very jealous."],
                    Act(HighUp(-640, 1.15f, feels: Feeling.Surprised), OneScoop(300, Envies(Friend("rabbit", 0, Pose.Hold, 1.35f, 0), -8).Trembles()),
                        Pic("smoke", 0, 300, 260).Turned(50).Comes(.2f), Pic("smoke", 600, 300, 260).Turned(-50).Comes(.2f))),
                ("mei friendly", ["Good. I can't finish it alone."], Act(InABucket(0, -390, 830), Friend("mei", -520, Pose.Eat, 1.2f, -390, "🥄"), Friend("rabbit", 540, Pose.Eat, 1.15f, -390, "🥄"))),

                ("mum worried", ["Where's Teddy?"], Act(Friend("mum", -340, Pose.Head, 1.3f, -390), Pic("🧳", 380, -160, 480), Pic("❓", 380, 240, 260))),
                ("mum scared", ["Stop the train!"], Act(Train(Friend("teddy", 0, Pose.Wave, .62f, -150)).Moves(330, 0, .2f, 2.4f), Friend("mum", -760, Pose.Push, 1.2f, -390).AtIt().FacingRight().Feels(Feeling.Scared).Moves(-420, -390, .2f, 2))),
                ("👮🏾‍♂️", ["Is this gentleman yours?"], Act(Friend("👮🏾‍♂️", -300, Pose.Stand, 1.1f, -390), Friend("teddy", 110, Pose.Wave, .8f, -390), Friend("mum", 560, Pose.Clap, 1.15f, -390))),
                ("mum content", ["Oh! I'm so relieved!"], Act(Together("mum", Pose.Hug, "teddy", 0, 1.25f, -390), Pic("💗", 480, 230, 300).Comes(.2f))),
                ("pip surprised", ["The whole train waited for a teddy!"], Act(Train(Friend("bear", -72, Pose.Stand, .42f, -205), Friend("panda", 72, Pose.Stand, .42f, -205)), Friend("pip", -640, Pose.Head, 1.4f, -390), Together("mum", Pose.Hug, "teddy", 660, 1.05f, -390)))),
        };
        // The places come first and so lie behind the pages. The kitchen is there from the start,
        // the other three wait in Later. The pages are read back from part.data instead of being
        // built again, so the part and the scene share the same nodes.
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
    /// Eight pairs of moments, with a feeling before and one after, make sixteen slots for six word
    /// cards. One row of asked holds all that belongs to a pair, and the part's arrays are derived
    /// from it by position. A new feeling must also go into feels and be checked in Choices.
    /// </summary>
    public Node V3()
    {
        // Who is relieved has a hand on the heart and lets out a long breath.
        static Node Phew(float x, float y) => Pic("💨", x, y, 260).Moves(x + 50, y, .2f, .8f);
        // The cake hovers at x 560, where the crumbs lay in the first half, with a wing 200 to
        // either side. It is listed last and so covers the inner ends of the wings.
        static Node Winged(float y) => AsOne(Pic("🪽", 760, y + 50, 280).Mirrored().Turned(40), Pic("🪽", 360, y + 50, 280).Turned(-40), Pic("🎂", 560, y, 380).Floating());
        // What somebody feels first, what comes then, and what the second word still brings.
        (string First, string Before, Node Sad, string Then, string After, Node Glad, float Thinks, IPiece More)[] asked =
        [
            ("What if I fall?", "nervous", High(Bathes("fox", -540, Pose.Knees, 1.25f, -350).Feels(Feeling.Scared).FacingRight().Trembles()),
                "Phew!", "relieved", Pool(Mood.Day, [Bathes("fox", -500, Pose.Promise, 1.5f, -480).Feels(Feeling.Content)], Phew(-230, 60)), -500, Pic("towel", 600, -60, 460).Floating().Comes(.1f)),
            ("The plate is empty!", "disappointed", View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -540, Pose.Stand, 1.35f, -370).Feels(Feeling.Sad), Pic("crumbs", 560, -130, 560)),
                "A cake with wings? Wow!", "amazed", View(Place.Kitchen, 1.4f, 0, 60, Friend("bear", -540, Pose.Ears, 1.35f, -370).Feels(Feeling.Surprised), Winged(-170).Bobs(0, 40, .2f)), -540, Friend("mouse", 560, Pose.Wave, .48f, -10).Meant()),
            ("Yours is much bigger!", "jealous", View(Place.Beach, 1.4f, 0, 60, OneScoop(-480, Envies(Friend("rabbit", 0, Pose.Hold, 1.35f, 0).FacingRight())).Sized(.8f), HighUp(230, .85f, -370, Feeling.Yummy)),
                "Phew, there's a spoon for me.", "relieved", View(Place.Beach, 1.7f, 0, 60, InABucket(-420, -400, 720), Friend("rabbit", 460, Pose.SitOnTheGround, 1.2f, -370).Feels(Feeling.Content), Phew(190, -70)), 460, Pic("🥄", -110, -10, 330).Mirrored().Comes(.1f)),
            ("Phew, nobody is here.", "relieved", View(Place.Street, 1.3f, 0, 60, Hearts(Friend("fox", -540, Pose.Promise, 1.48f, -370).Feels(Feeling.Content), -540), Phew(-250, 130)),
                "Oh no! They've all seen my hearts!", "embarrassed",
                View(Place.Street, 1.6f, 0, 60, Hearts(Blushes(Friend("fox", 0, Pose.Mouth, 1.48f, 0)), 0, 370).Sized(.8f).At(-100, -370), Friend("mei", -680, Pose.Mouth, 1.05f, -370), Friend("jun", 420, Pose.Laugh, 1, -370), Friend("panda", 760, Pose.Mouth, 1, -370)), -100,
                Pic("👀", 190, 260, 220).Comes(.1f)),
            ("They're already clapping! Wow!", "amazed",
                View(Place.Theatre, 1.5f, 0, 60, Friend("jun", -540, Pose.Head, 1.35f, -370).Feels(Feeling.Surprised), Friend("bear", 260, Pose.Clap, .88f, -370),
                    Friend("mei", 550, Pose.Clap, .92f, -370), Friend("pip", 820, Pose.Clap, .98f, -370)),
                "And my song is next …", "nervous", View(Place.Theatre, 1.3f, 0, 60, Microphone(-420, -370, 400), Friend("jun", 300, Pose.Knees, 1.3f, -370).Feels(Feeling.Worried).Trembles()), 300,
                Friend("mouse", -130, Pose.Clap, .8f, -380)),
            ("No letter again.", "disappointed", View(Place.Hills, 1.3f, 0, 60, Friend("mouse", -540, Pose.Stand, 1.7f, -370).Feels(Feeling.Sad), Pic("📭", 560, -90, 560)),
                "A whale has brought it? Wow!", "amazed", View(Place.Sea, 1.2f, 0, 60, Pic("🐋", -440, -110, 760).Mirrored(), Friend("mouse", 500, Pose.Cheer, 1.6f, -370).Feels(Feeling.Surprised)), 500, Pic("✉️", -60, -190, 280).Comes(.1f)),
            ("That bike can fly? Wow!", "amazed",
                View(Place.Playground, 1.2f, 0, 60, Friend("bear", -560, Pose.Head, 1.25f, -370).Feels(Feeling.Surprised),
                    Friend("jun", 560, Pose.RideABike, .78f, -140).Floating().Meant().Bobs(0, 50, .2f)),
                "Mine can't. I'd like his!", "jealous", View(Place.Playground, 1.4f, 0, 60, Envies(Friend("bear", 330, Pose.Stand, 1.1f, -370), -8), Pic("🚲", 770, -240, 330),
                    Friend("jun", -520, Pose.RideABike, .9f, -140).Floating().Meant().Bobs(0, 50, .2f)), 330, Pic("⭐", -200, 130, 190).Comes(.1f)),
            ("I've called our teacher Mum!", "embarrassed", View(Place.Classroom, 1.4f, 0, 60, Blushes(Friend("panda", -540, Pose.Mouth, 1.35f, -370)), Friend("owl", 580, Pose.Stand, 1.05f, -370).Feels(Feeling.Surprised)),
                "Phew, she laughed, too.", "relieved", View(Place.Classroom, 1.7f, 0, 60, Friend("panda", -540, Pose.Promise, 1.35f, -370).Feels(Feeling.Content), Phew(-250, 130), Friend("owl", 420, Pose.Laugh, 1.35f, -370)), -540, Pic("💗", 80, -80, 240).Comes(.1f)),
        ];
        // The order decides where a card rests, as index i goes to column i % 3: nervous and
        // relieved share the left place, disappointed and amazed the middle, jealous and
        // embarrassed the right. Choices relies on these pairs.
        string[] feels = ["nervous", "disappointed", "jealous", "relieved", "amazed", "embarrassed"];
        (string Name, Node Slot)[] slots = [.. asked.SelectMany(a => new[] { (a.Before, Slot(a.Before)), (a.After, Slot(a.After)) })];
        // The slots were put into an array first, so each Slot node is made once and serves both
        // here and in the scene. A problem holds both answers of a pair, such as
        // "nervous,relieved". slotItems, slotItemList and choices must run in step over the
        // sixteen slots. Identifiers repeat among them, relieved four times, so slots are found by
        // position and not by name.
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
        // Pair i takes slots 2i and 2i + 1: the third row, i = 2, gets slots 4 and 5, jealous and
        // relieved. The second half waits inside its pair, and its surprise waits again inside
        // that half. The cards follow the pairs and so lie in front of them, in columns at -570, 0
        // and 570.
        return On(Place.Beach, Scene(part,
        [
            Named("question", new Node { With =
            {
                asked.Select((a, i) => Later(new Node("pair") { With =
                {
                    Half("first", a.Sad, a.First, slots[2 * i].Slot, -540, null),
                    Later(Half("then", a.Glad, a.Then, slots[2 * i + 1].Slot, a.Thinks, Later(AsOne(a.More)))),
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
                View(Place.Sea, 1.3f, 0, 60, Box(-800, -240, 60, 160, 10, "#A8663F"), Box(-260, -240, 60, 160, 10, "#A8663F"), Box(-560, -155, 900, 60, 14, "#D99A62", "#A8663F"),
                    Stretched("scenery/sea", 0, -420, 2000, 440),
                    Bathes("fox", -560, Pose.Knees, 1.1f, -128).Feels(Feeling.Scared).Trembles(), Flies("fox", 400, 90, 1.1f))));

        // In the cut's path y grows downward, while the pieces around it count upward. The leg
        // therefore runs down from the origin near the rope, and the face at -190 lies on it. The
        // pegs at 8 reach over the upper edge.
        static Node Sock(float x, Sprite face) => Group("sock", x, 262, 0, 0,
            Cut("M -115 0 H 115 V 250 Q 115 300 160 320 Q 235 355 230 425 Q 225 490 140 490 H 0 Q -115 490 -115 370 Z", 14, "#7BD86A", "#4FB54E"),
            Cut("M 130 305 Q 235 345 230 425 Q 225 490 140 490 H 110 Q 80 400 130 305 Z", 10, "#4B8DF0", "#2F6BD0"), Box(0, -28, 250, 62, 20, "#FFD766", "#F2B93C"),
            Pic(face, 0, -190, 210), Box(-70, 8, 26, 84, 8, "#C98E5C"), Box(70, 8, 26, 84, 8, "#C98E5C"));

        // The three words must come from three different columns of feels, or two cards would lie
        // on one place. For amazed in the middle, nervous is left and jealous right. The last arm
        // serves jealous and embarrassed, both from the right column, so relieved and amazed fit
        // either. A new feeling would land in that arm too.
        static string Choices(string answer) => answer switch
        {
            "nervous" => "nervous,amazed,embarrassed",
            "relieved" => "relieved,disappointed,embarrassed",
            "disappointed" => "disappointed,relieved,embarrassed",
            "amazed" => "amazed,nervous,jealous",
            _ => $"{answer},relieved,amazed",
        };

        // What is seen, what is said there, and the place for the feeling.
        static Node Half(string name, Node seen, string says, Node slot, float thinks, Node? more)
        {
            // The surprise is hung on the waiting panel that Slot made, which is looked up by its
            // name "right". First halves pass null and have none.
            if (more is not null) slot["right"].Add(new ComesAlive { Does = more });
            // The small pill marks who is thinking, but its x is held between -460 and 290. The
            // large bubble reaches from -500 to 320, and a dot 60 wide has to stay under it.
            // Somebody at -540 gets the dot at -460, somebody at 460 gets it at 290.
            return new Node(name) { With = { seen, more, Pill("thought", Math.Clamp(thinks, -460, 290), 345, 60, 50, Color.White), Pill("thought", -90, 440, 820, 130, Color.White, Text(says, 54, 0, 0, 780, 120, weight: 800)), slot } }.Fill();
        }

        // The answer is already inside the empty field and waits in Later. Its name "right" must
        // stay, since Half finds it by that. The field begins at 350, just beyond the bubble's end
        // at 320.
        static Node Slot(string feeling) => Group(feeling, 565, 440, 430, 130,
            new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow },
            Later("right", Panel("", 0, 0, 430, 130, Color.Green, new PopUp(), Text(feeling, 62, 0, 0, 420, color: Color.White, weight: 800))));
    }

    /// <summary>
    /// Says builds each of the four pages, AskOnPages makes the quiz of them, and then the part
    /// gets the replies and their sound.
    /// </summary>
    public Node V4()
    {
        // Looked up by a word's index, so a page can't have more words than there are colours. The
        // answer and two others make three.
        Color[] plasters = ["#FF9DB0", "#86C5FF", "#FFC95C"];
        // A kind word is a plaster: it flies to where it hurts, and stays there.
        QuestionPage Says(int at, string line, string answer, string others, string right, string wrong, Vector2 hurts, Node page, params IReadOnlyList<IPiece?> happens)
        {
            // The index is taken before sorting, so a word keeps its row and colour and just the
            // order of adding changes. The answer is added first and lies behind the other
            // plasters: with index 2 the order is 2, 0, 1. The others are split at a comma and a
            // space, so no word may contain these itself.
            foreach (var (i, says) in Among(answer, at, others.Split(", ")).Index().OrderByDescending(word => word.Item == answer))
            {
                const float x = 680, width = 530, height = 180;
                // Rows at 280, 50 and -180, which leaves 50 free between plasters 180 high.
                var y = 280 - i * 230;
                // A function, because the right word needs two separate plasters: one rests in the
                // spot, the other flies off.
                Node Word() => Plaster(says, x, y, width, height, plasters[i]);
                // A wrong word gets an empty list, so nothing happens there. The flying plaster is
                // last, in front of what has changed, and shrinks during the same .6 in which it
                // travels. The spots go into the page passed in, so each question needs its own
                // page node.
                page.Add(Spot(says, x, y, width, height, Word(), says == answer ? [.. happens, Word().Moves(hurts.X, hurts.Y, .1f, .6f).Grows(.7f, .1f, .6f)] : []));
            }
            return new(line, answer, page, right) { Wrong = wrong };
        }
        // All measures follow from width and height. At 530 by 180 the ends have a radius of 90,
        // and the holes at ±231 lie between the pad's edge at 205 and the plaster's end at 265.
        static Node Plaster(string says, float x, float y, float width, float height, Color color) => Group("plaster", x, y, width, height,
            new Shape { Color = color, Radius = height / 2, Shadow = 10 },
            AsOne(new[] { -1, 1 }.SelectMany(side => new[] { -45f, 0, 45 }.Select(up => Oval(side * (width / 2 - 34), up, 12, 12, color.Darker(.25f))))),
            Box(0, 0, width - 120, height - 20, 26, color.Lighter(.6f)),
            Text(says, 54, 0, 0, width - 110, height, weight: 800));
        // Made before the pages, because each figure is used twice: it stands in the picture, and
        // Instead names it as the one to be replaced. Another call would give another node. Mouse
        // is two figures, and the diver's Leaves(3) must match the bather's Appears(3).
        Node snail = Friend("snail", -420, size: 1.2f, y: 85).FacingRight().Feels(Feeling.Scared).Trembles().Meant(), foot = AsOne(Friend("fox", -480, Pose.SitOnTheGround, 1.5f, -360).Feels(Feeling.Cries), Friend("jun", -215, Pose.Stand, 1.1f, -350).Turned(-12).Feels(Feeling.Surprised)),
            rabbit = Envies(Friend("rabbit", -540, Pose.Stand, 1.3f, -390)), mouse = AsOne(Dives("mouse", -360, 85, 1.4f).Leaves(3), Splash(-330, -150, 620),
                Bathes("mouse", -330, Pose.Cheer, 1.7f, -470).Appears(3), Near("swell", -330, -160, 680));
        // The point where the plaster lands is given in page coordinates and isn't tied to the
        // figure, so it has to be moved along by hand. Snail slides to (130, -262), and her
        // plaster lands a little lower, at (130, -340).
        QuestionPage[] pages =
        [
            Says(0, "Snail is trembling at the top of the slide. What do you say?", "Don't worry!", "Well done!, I'm sorry.", "<by=snail>I was so nervous that I trembled. Now I'll slide!", "That won't help her down.", new(130, -340),
                View(Place.Park, 1.4f, 0, 60, Pic("🛝", -229, -29, 1300), snail), new Instead { of = snail }, Friend("snail", -420, size: 1.2f, y: 85).FacingRight().Feels(Feeling.Happy).Meant().Moves(130, -262, .2f, 1.3f)),
            Says(1, "Mouse has dived for the first time.", "Well done!", "I'm sorry., Don't worry!", "Mouse is amazed at herself.", "She's wet and proud. What would she like to hear?", new(-370, -335),
                Pool(Mood.Day, [mouse]), new Instead { of = mouse }, Bathes("mouse", -370, Pose.Head, 1.5f, -260).Feels(Feeling.Surprised),
                Friend("panda", -780, Pose.Clap, .95f, -130), Friend("bear", 90, Pose.Clap, .95f, -130)),
            Says(2, "You've stepped on Fox's foot. What do you say?", "I'm sorry.", "Well done!, Shall we share?", "His foot feels better already.", "Ouch! Try again, and quickly.", new(-130, -340),
                View(Place.Garden, 1.5f, 0, 60, foot), new Instead { of = foot }, Friend("fox", -420, Pose.SitOnTheGround, 1.5f, -370).Wears(Clothes.Barefoot).Feels(Feeling.Content), Friend("jun", 270, Pose.Promise, 1.05f, -360)),
            Says(3, "You have a big ice cream, and Rabbit is jealous.", "Shall we share?", "I'm sorry., Don't worry!", "Now two tongues are cold.", "Look at her eyes!", new(-400, -345),
                View(Place.Beach, 1.4f, 0, 60, rabbit, Yours(60)), new Instead { of = rabbit }, Friend("rabbit", -370, Pose.Eat, 1.15f, -262, "🥄").Feels(Feeling.Salty)),
        ];
        var part = new C12_L18_V4_Quiz { isRightAnswer = true };
        // Texts and quiz come from the same pages, so an index means the same question in both.
        // The sound needs a statement of its own after the texts: a tuple assignment works out its
        // whole right side first, and Spoken would still read the old rightText.
        var quiz = By(part, () => AskOnPages(Place.Playground, "jun", pages));
        (part.rightText, part.wrongText) = ([.. pages.Select(p => p.Reply!)], [.. pages.Select(p => p.Wrong!)]);
        (part.rightText_audio, part.wrongText_audio) = (Spoken(part.rightText), Spoken(part.wrongText));
        // Replaces the first sound alone, with "mouse" as the voice argument. It must follow the
        // line above, which sets the whole array.
        part.rightText_audio[0] = Spoken(part.rightText[0], "mouse");
        return quiz.After(new C12_L18_V4(),
            ([("mei cries", "Ouch!")], View(Place.Playground, 1.6f, 0, 60, Friend("mei", -260, Pose.SitOnTheGround, 1.6f, -390), Friend("rabbit", 460, Pose.Hold, 1.15f, -390, "🩹").Appears(1))),
            ([("jun happy", "\"You can do it!\" is like a plaster: it works at once.")],
                View(Place.Playground, 1.5f, 0, 60, Friend("jun", -420, Pose.Explain, 1.4f, -390), Friend("mei", 360, Pose.SitOnTheGround, 1.5f, -390).Feels(Feeling.Content),
                    Pic("🩹", 250, -245, 200).Turned(20).Comes(.3f))),
            ([("🐌 scared", "That slide is so high that I'm trembling.")], View(Place.Playground, 1.2f, 0, 60, Pic("🛝", 260, 80, 1150), Friend("snail", -640, size: .8f, y: -390).FacingRight().Feels(Feeling.Scared).Trembles())),
            ([("bear yummy", "Mmm!")],
                View(Place.Playground, 1.5f, 0, 60, Friend("fox", -640, Pose.Beg, 1.15f, -390).Feels(Feeling.Hungry), Friend("pip", 660, Pose.Beg, 1.25f, -390).Feels(Feeling.Hungry), Friend("bear", 0, Pose.Eat, 1.4f, -390, "🍔"))));

        // The child's own hand comes up from below and holds the cone.
        static Node Yours(float x) => AsOne(Pic(FiveBalls, x, 60, 800), Box(x, -520, 190, 260, 40, "#3D9BFF", "#2B78D6"), Pic("✊🏻", x, -320, 300));
    }
}
