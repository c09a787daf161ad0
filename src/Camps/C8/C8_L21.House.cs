namespace Kestova.Camps;

// Who was doing what when the lights went out: one room after the other, by the light of Owl's torch.
public sealed partial class C8_L21
{
    /// <summary>Feet stand behind the cards, and somebody speaks at the right.</summary>
    const float Behind = -175;

    /// <summary>
    /// The fourth argument of Friend is a scale chosen by name: mouse and snail get 1.5, dad .84,
    /// and a name that is not listed, such as "fox", 1.08.
    /// </summary>
    static Node Someone(string who, Pose pose, string? holds = null, float x = 0) => Friend(who, x, pose, who switch
    {
        "mouse" or "snail" => 1.5f,
        "pip" => 1.3f,
        "dad" => .84f,
        "mum" or "grandpa" or "grandma" => .92f,
        _ => 1.08f,
    }, Behind, holds);

    // In V2 the words lie at one side, so everybody stands whole at the other.
    const float Torch = -330, Cards = 680;

    /// <summary>
    /// Has its own scales, larger than those of Someone for the same name. Snail is not listed here
    /// and would get 1.25, but V2 places him on the stairs with Friend directly.
    /// </summary>
    static Node Seen(string who, Pose pose, string? holds = null, float x = Torch) =>
        Friend(who, x, pose, who switch { "mouse" => 1.75f, "pip" => 1.5f, "dad" => .95f, "mum" or "grandpa" or "grandma" => 1.1f, _ => 1.25f }, Ground, holds);

    /// <summary>
    /// Doing is more than a label: it is the word on the card, the key of the answer, the text in
    /// the bubble and the name by which Others picks wrong words, so it has to be unique and spelt
    /// alike everywhere. InTheDark is used twice, in the dim room and as the "of" of the Instead in
    /// the answer, while Lit appears only in the answer.
    /// </summary>
    public Node V2()
    {
        (string Doing, Place Where, string Asked, (string Who, string Line) Reply, Node InTheDark, Node Lit)[] rooms =
        [
            ("reading", Place.Bedroom, "Mei had a book on her knees.", ("mei", "I was reading the last page!"),
                Seen("mei", Pose.Hold, "📕"),
                Seen("mei", Pose.Read)),
            ("painting", Place.LivingRoom, "Fox had a brush in his hand.", ("fox", "I was painting. I still am!"),
                Seen("fox", Pose.Hold, "🖌️"),
                Seen("fox", Pose.Paint, x: -560)),
            ("looking", Place.Kitchen, "Bear's head was in a cupboard.", ("bear", "I was looking for cake. No luck."),
                AsOne(Seen("bear", Pose.Stand), Cupboard()),
                AsOne(Seen("bear", Pose.Stand), Cupboard(Eyes(0, 0, 84)))),
            ("brushing", Place.Bathroom, "Rabbit had foam on her nose.", ("rabbit", "I was brushing my two teeth."),
                Seen("rabbit", Pose.Stand).OnFace(Pic("🫧", 0, 0, 0), .28f, .42f),
                Seen("rabbit", Pose.BrushTeeth)),
            ("building", Place.Room, "Jun had ninety-nine blocks.", ("jun", "I was building a tower. Crash!"),
                AsOne(Seen("jun", Pose.Hold, "🧱"), Tower(falls: false)),
                AsOne(Seen("jun", Pose.Head).Feels(Feeling.Surprised), Tower(falls: true))),
            ("dancing", Place.Party, "Panda's feet were in the air.", ("panda", "I was dancing on my head."),
                AsOne(OnHisHands(), Pic("🎵", -700, 230, 220), Pic("🎶", 40, 60, 200)),
                AsOne(OnHisHands().Wobbles(12, .2f, .5f), Pic("🎵", -640, 220, 200).Comes(.3f), Pic("🎶", -700, -20, 200).Comes(.7f))),
            ("phoning", Place.LivingRoom, "Mum was saying \"Hello? Hello?\"", ("mum", "I was phoning Grandma."),
                Seen("mum", Pose.Hold, "📱"),
                AsOne(Seen("mum", Pose.Phone), Pill("far away", -690, 190, 380, 380, Color.White), Pic(Doing("grandma", Pose.Phone), -690, 190, 320))),
            ("cooking", Place.Kitchen, "Dad had a pancake in the air.", ("dad", "I was cooking. Where did it land?"),
                AsOne(Seen("dad", Pose.Hold, "frying-pan"), Pic("pancake", -560, 300, 230).Floating()),
                Seen("dad", Pose.Hold, "frying-pan").Feels(Feeling.Surprised).OnFace(Pic("pancake", 0, 0, 0), -.6f, .72f)),
            ("listening", Place.Room, "Grandpa had one hand behind his ear.", ("grandpa", "I was listening to the rain."),
                Seen("grandpa", Pose.Listen),
                AsOne(Seen("grandpa", Pose.Listen), Pic("🌧️", -680, 250, 340))),
            ("singing", Place.Theatre, "Pip's beak was wide open.", ("pip", "I was singing the high bit."),
                Seen("pip", Pose.Shout),
                AsOne(Seen("pip", Pose.Sing), Pic("🎶", -620, 260, 260).Comes(.4f))),
            ("eating", Place.Kitchen, "Mouse was in the cheese.", ("mouse", "I was eating. It was dark in there anyway."),
                AsOne(Seen("mouse", Pose.Stand), Cheese(560)),
                AsOne(Seen("mouse", Pose.Eat, "🧀"), Cheese(430))),
            ("playing", Place.LivingRoom, "Zarir's sleeves were full of kings.", ("zarir", "I was playing cards. Four kings!"),
                AsOne(King(-540, -20).Turned(24), King(-120, -20).Turned(-24), Seen("zarir", Pose.Stand)),
                AsOne([Seen("zarir", Pose.Cheer), .. Enumerable.Range(0, 4).Select(i => King(-755 + i % 2 * 180, 20 + i / 2 * 260).Comes(.2f + i * .3f))])),
            ("knitting", Place.Bedroom, "Grandma's needles went click, click.", ("grandma", "I was knitting. Now it has three arms."),
                Seen("grandma", Pose.Hold, "🧶"),
                AsOne(Seen("grandma", Pose.Hold, "🧶"), Jumper())),
            ("climbing", Place.Room, "Snail was on the fifth stair.", ("snail", "I was climbing to bed. I still was at ten."),
                AsOne(Pic("stairs", -400, -10, 900), Friend("snail", -98, Pose.Stand, .95f, 112)),
                AsOne(Pic("stairs", -400, -10, 900), Friend("snail", -98, Pose.Stand, .95f, 112).Feels(Feeling.Asleep), Pic("💤", 90, 390, 150).Comes(.4f))),
        ];

        // They stand now at the left, now at the right, and the words lie on what stands opposite.
        var scene = LookFirst.ThenBring(new Collider_Drag6(), Place.Room,
            [
                ("owl", "The lights went out at eight. What were you all doing?",
                    Dark(-300, -60, 800,
                        Friend("owl", -300, Pose.Hold, 1.25f, holds: "🔦").FacingRight(),
                        Eyes(330, 120, 60),
                        Eyes(560, -60, 70),
                        Eyes(780, 150, 54))),
            ],
            [.. rooms.Select(r => (r.Doing, (Sprite?)null))],
            [
                .. rooms.Select((r, i) => new Lacking(
                    There(r.Where, i),
                    Candlelight(Torch + Aside(i), 110, 1050),
                    Group("", Aside(i), 0, 0, 0, r.InTheDark),
                    Bubble(i))
                {
                    // The wrong words come from the rooms 4 and 9 further on, wrapping round: room
                    // 0 gets "building" (4) and "singing" (9), room 13 gets "brushing" (3) and
                    // "listening" (8). With fourteen rooms these two never meet each other or the
                    // right word; check that again when rows are added or removed. Dancing, room
                    // 5, would draw "singing" (9) and "reading" (0), hence its own pair.
                    Asks = ("owl", r.Asked),
                    Answers = [new(r.Doing, Answer(r.Doing, i, AsOne(There(r.Where, i), new Instead { of = r.InTheDark }, Group("", Aside(i), 0, 0, 0, r.Lit))), r.Reply)],
                    // Whoever dances may sing, too.
                    Others = r.Doing == "dancing" ? ["cooking", "reading"] : [rooms[(i + 4) % rooms.Length].Doing, rooms[(i + 9) % rooms.Length].Doing],
                }),
            ]).Aside(Cards, 40, 170);
        // This has to wait until ThenBring and Aside have made the cards and put them at x = 680.
        // Pictures are found by name and counted from 1, so room 0 is "picture 1".
        foreach (var (i, room) in rooms.Index())
        {
            var cards = scene[$"picture {i + 1}"]["cards"];
            // Only X changes, so the cards keep their heights. It must come before the holder is
            // added, or the holder would be among these children and be moved as well.
            if (IsRight(i))
                foreach (var home in cards.Children) home.Position = home.Position with { X = -Cards };
            // Index 0 puts the furniture ahead of the cards, so that they are drawn over it.
            cards.Add(Holder(room.Where, IsRight(i) ? -Cards : Cards), 0);
        }
        return scene;

        // Counts from 0: reading (0) is on the left, painting (1) on the right.
        static bool IsRight(int room) => room % 2 == 1;

        // The shift is 660, which takes a friend from -330 to 330. It moves and does not mirror:
        // Fox, painting at -560, ends at 100, still left of the middle of his half. Not to be
        // confused with the Aside called on the scene.
        static float Aside(int room) => IsRight(room) ? -2 * Torch : 0;

        // The numbers go round in threes, so a place that returns can look different: the living
        // rooms 1, 6 and 11 get 1.18, 1 and 1.36.
        static Node There(Place place, int room) => Landscape(new(place, Mood.Evening), 1 + room % 3 * .18f, 0, room % 3 * 20);

        static Node Bubble(int room)
        {
            // The bubble is made without words because it may be flipped, which would turn its
            // writing round, too.
            var bubble = Says("", IsRight(room) ? -560 : 560, 275, 700);
            if (IsRight(room)) bubble.Scale = new(-1, 1);
            return AsOne(bubble, Text("I was", 84, IsRight(room) ? -775 : 345, 275, 240, weight: 800));
        }

        // The word comes into the bubble, and the light into the room.
        static Node Answer(string word, int room, Node lit)
        {
            const float y = 275, width = 400, height = 140;
            var x = IsRight(room) ? -450 : 670;
            // The goal sits at the gap, but its picture is drawn in stage coordinates, so the
            // inner group is moved back by (-x, -y). The lit room covers everything, which is why
            // the bubble is drawn again over it, and the word last.
            return LookFirst.Goal(word, x, y, width, height, Gap("gap", width, height),
                Group("", -x, -y, World.Width, World.Height,
                    lit,
                    Bubble(room),
                    Text(word, 84, x, y, width, weight: 800, color: Color.Green.Darker(.3f))));
        }

        // What the three words lie on: a fridge, drawers, towels, a shelf or boxes.
        static Node Holder(Place place, float x) => place switch
        {
            Place.Kitchen => AsOne(Flat("fridge", x, -130, 500, 570, "#E9F1FA", 50), Flat("upper door", x, 45, 470, 170, Color.White, 36), Flat("lower door", x, -220, 470, 340, Color.White, 36)),
            Place.Bedroom => AsOne([Flat("chest", x, -130, 500, 560, "#A9683F", 30), .. Rows().Select(y => Flat("drawer", x, y, 460, 156, "#C98E5C", 20))]),
            Place.Bathroom => AsOne([Flat("left pole", x - 225, -120, 22, 600, "#B9C5D9", 10), Flat("right pole", x + 225, -120, 22, 600, "#B9C5D9", 10), .. Rows().Select((y, i) => Flat("cloth", x, y, 440, 156, i == 1 ? "#8FD3F5" : "#FF9FC4", 16))]),
            Place.LivingRoom => AsOne([Flat("dresser", x, -130, 500, 560, "#4F86B8", 30), .. Rows().Select(y => Flat("inside", x, y, 456, 156, "#2F5C88", 14))]),
            _ => AsOne(Rows().Select((y, i) => Flat("crate", x + i * 14 - 14, y, 460, 166, i switch { 0 => "#F2647A", 1 => "#FFC93C", _ => "#57B8E8" }, 18))),
        };

        // These are the heights of the three cards and must match Aside(Cards, 40, 170) in V2: 40,
        // 40 - 170 and 40 - 340. Drawers 156 high therefore leave 14 between them.
        static IEnumerable<float> Rows() => [40, -130, -300];

        // Cheer upside down puts the raised arms below. Each call makes a picture of its own, so
        // only the lit one is given the wobble.
        static Node OnHisHands() => Pic(Doing("panda", Pose.Cheer), Torch, 30, 820).Turned(180).Floating();

        // Parts are placed from the cupboard's own middle, and later ones cover earlier ones. With
        // something inside, a dark panel 480 wide hides the doors, which span -244 to 244, and the
        // contents lie on top; with null the doors stay shut.
        static Node Cupboard(Node? inside = null) => Group("cupboard", Torch, 270, 0, 0,
            // It hangs in a row with others, up to the ceiling.
            Flat("row", 60, 60, 1160, 520, "#A9683F", 14),
            Flat("next door", -390, 40, 230, 420, "#C98E5C", 16),
            Flat("next door", 390, 40, 230, 420, "#C98E5C", 16),
            Flat("box", 0, 0, 520, 400, "#A9683F", 24),
            Flat("left door", -126, 0, 236, 360, "#C98E5C", 16),
            Flat("right door", 126, 0, 236, 360, "#C98E5C", 16),
            inside is null ? null : Flat("open", 0, 0, 480, 360, "#10152E", 16),
            inside);

        // Five blocks stand 118 apart, from -110 up to 362.
        static Node Tower(bool falls) => AsOne(Enumerable.Range(0, 5).Select(i =>
        {
            var block = Pic("🧱", -700, -110 + i * 118, 150).Floating();
            // Falling blocks are spread from x = -840 to -460, lying by turns at -130 and -90, and
            // are turned by -90, -40, 10, 60 and 110 degrees so that no two lie alike.
            return falls ? block.Moves(-840 + i * 95, -130 + i % 2 * 40, .2f + i * .05f, .5f).Turns(i * 50 - 90, .2f, .5f) : block;
        }));

        // What is left of it.
        static Node Cheese(float width) => Pic("🧀", Torch, width * .42f - 420, width);

        // A card is 170 by 240. V2 lays four of them out in steps of 180 and 260, so a wider or
        // taller card would soon overlap its neighbour.
        static Node King(float x, float y) => Group("king", x, y, 170, 240,
            Flat("card", 0, 0, 170, 240, Color.White, 20),
            Text("K", 60, -50, 80, 60, weight: 800, color: "#C0453A"),
            Pic("🤴🏻", 8, -20, 140).Floating());

        // The arms come before the body, which hides the inner 70 of their 200. The third arm lies
        // 130 below the right one, leaving 40 between them.
        static Node Jumper() => Group("jumper", -700, 120, 0, 0,
            Flat("left arm", -150, 80, 200, 90, "#E0659A", 40),
            Flat("right arm", 150, 80, 200, 90, "#E0659A", 40),
            Flat("third arm", 150, -50, 200, 90, "#E0659A", 40),
            Flat("body", 0, 0, 240, 340, "#FF8FB8", 40),
            Flat("collar", 0, 160, 130, 46, Color.White, 20),
            Pic("❤️", 0, 10, 110));
    }
}
