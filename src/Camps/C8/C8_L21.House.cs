namespace Kestova.Camps;

// Who was doing what when the lights went out: one room after the other, by the light of Owl's torch.
public sealed partial class C8_L21
{
    /// <summary>Feet stand behind the cards, and somebody speaks at the right.</summary>
    const float Behind = -175;

    static Node Someone(string who, Pose pose, string? holds = null, float x = 0) => Friend(who, x, pose, who switch
    {
        "mouse" or "snail" => 1.5f,
        "pip" => 1.3f,
        "dad" => .84f,
        "mum" or "grandpa" or "grandma" => .92f,
        _ => 1.08f,
    }, Behind, holds);

    // In V2 the words lie at the right, so everybody stands there whole.
    const float Torch = -330;

    static Node Seen(string who, Pose pose, string? holds = null, float x = Torch) =>
        Friend(who, x, pose, who switch { "mouse" => 1.75f, "pip" => 1.5f, "dad" => .95f, "mum" or "grandpa" or "grandma" => 1.1f, _ => 1.25f }, Ground, holds);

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
                AsOne([Seen("zarir", Pose.Cheer), .. Enumerable.Range(0, 4).Select(i => King(-800 + i % 2 * 190, 20 + i / 2 * 260).Comes(.2f + i * .3f))])),
            ("knitting", Place.Bedroom, "Grandma's needles went click, click.", ("grandma", "I was knitting. Now it has three arms."),
                Seen("grandma", Pose.Hold, "🧶"),
                AsOne(Seen("grandma", Pose.Hold, "🧶"), Jumper())),
            ("climbing", Place.Room, "Snail was on the fifth stair.", ("snail", "I was climbing to bed. I still was at ten."),
                AsOne(Pic("stairs", -400, -10, 900), Friend("snail", -98, Pose.Stand, .95f, 112)),
                AsOne(Pic("stairs", -400, -10, 900), Friend("snail", -98, Pose.Stand, .95f, 112).Feels(Feeling.Asleep), Pic("💤", 90, 390, 150).Comes(.4f))),
        ];

        return LookFirst.ThenBring(new Collider_Drag6(), Place.Room,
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
                    new Backdrop(r.Where, Mood.Evening),
                    Candlelight(Torch, 110, 1050),
                    r.InTheDark,
                    Bubble())
                {
                    Asks = ("owl", r.Asked),
                    Answers = [new(r.Doing, Answer(r.Doing, Page(new Backdrop(r.Where, Mood.Evening), new Instead { of = r.InTheDark }, r.Lit)), r.Reply)],
                    // Whoever dances may sing, too.
                    Others = r.Doing == "dancing" ? ["cooking", "reading"] : [rooms[(i + 4) % rooms.Length].Doing, rooms[(i + 9) % rooms.Length].Doing],
                }),
            ]).Aside(680, 70, 165);

        static Node Bubble() => AsOne(Says("", 560, 290, 700), Text("I was", 84, 345, 290, 240, weight: 800));

        // The word comes into the bubble, and the light into the room.
        static Node Answer(string word, Node room)
        {
            const float x = 670, y = 290, width = 400, height = 140;
            return LookFirst.Goal(word, x, y, width, height, Gap("gap", width, height),
                Group("", -x, -y, World.Width, World.Height,
                    room,
                    Bubble(),
                    Text(word, 84, x, y, width, weight: 800, color: Color.Green.Darker(.3f))));
        }

        static Node OnHisHands() => Pic(Doing("panda", Pose.Cheer), Torch, 30, 820).Turned(180).Floating();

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

        static Node Tower(bool falls) => AsOne(Enumerable.Range(0, 5).Select(i =>
        {
            var block = Pic("🧱", -700, -110 + i * 118, 150).Floating();
            return falls ? block.Moves(-840 + i * 95, -130 + i % 2 * 40, .2f + i * .05f, .5f).Turns(i * 50 - 90, .2f, .5f) : block;
        }));

        // What is left of it.
        static Node Cheese(float width) => Pic("🧀", Torch, width * .42f - 420, width);

        static Node King(float x, float y) => Group("king", x, y, 170, 240,
            Flat("card", 0, 0, 170, 240, Color.White, 20),
            Text("K", 60, -50, 80, 60, weight: 800, color: "#C0453A"),
            Pic("🤴🏻", 8, -20, 140).Floating());

        static Node Jumper() => Group("jumper", -700, 120, 0, 0,
            Flat("left arm", -150, 80, 200, 90, "#E0659A", 40),
            Flat("right arm", 150, 80, 200, 90, "#E0659A", 40),
            Flat("third arm", 150, -50, 200, 90, "#E0659A", 40),
            Flat("body", 0, 0, 240, 340, "#FF8FB8", 40),
            Flat("collar", 0, 160, 130, 46, Color.White, 20),
            Pic("❤️", 0, 10, 110));
    }
}
