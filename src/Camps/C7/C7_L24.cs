/*
 * Describes one lesson and builds its eight scenes, V1 to V8. The properties at the top give
 * cover, places, hosts, words and phrases, and Paint registers the drawn pictures that the scenes
 * ask for by name. Each V method makes its own nodes and returns the root; where a scene is
 * played, it also fills a part object, whose lists must run in the same order as the questions.
 * V2, V5 and V6 tie question, answer and reply together by index or by exact spelling. Small
 * helpers such as Car, Pool, Warm and Bell draw what several pictures need.
 */
using static Kestova.Camps.Choices;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>Bear runs into the lake in his coat. He needs a towel, the sun and a hug, and then all are wet.</summary>
public sealed partial class C7_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What do you need?", "🧳");

    /// <summary>
    /// One place for each scene, in the order V1 to V8. From the second on, each is the place its
    /// scene is built with, such as Restaurant for V3 and Airport for V7, so a scene that moves
    /// needs its entry changed here. Street stands twice, for V4 and V5.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.LivingRoom,
        Place.Restaurant,
        Place.Street,
        Place.Street,
        Place.Farm,
        Place.Airport,
        Place.Snow,
    ];

    /// <summary>
    /// In the same order as the scenes, and each host is seen in the scene with the same position:
    /// the panda in V1, Pip in V4, the mouse in V8.
    /// </summary>
    public override string[] Hosts => ["panda", "owl", "bear", "pip", "mei", "fox", "rabbit", "mouse"];

    /// <summary>
    /// The names are more than labels: needs and V5 pass "warm clothes", "towel", "stethoscope" and
    /// "oven" to PictureOf, so a name changed here must be changed there, too. The second value is
    /// a picture name from the constants below.
    /// </summary>
    public override Word[] Words =>
    [
        new("need", Need),
        new("towel", Towel),
        new("warm clothes", Clothes),
        new("stethoscope", Stethoscope),
        new("oven", Oven),
    ];

    /// <summary>
    /// Both sentences are spoken in the scenes. Mei says the first word for word in V1, and the
    /// second opens the reply to the farmer's question in V5. The first has no picture of its own,
    /// the second brings one.
    /// </summary>
    public override Phrase[] Phrases => ["He's cold. He needs warm clothes.", ("A farmer needs a tractor.", "🚜")];

    public override Phrase[] Tale => ["Bear jumps into the lake and forgets to take his clothes off.", "What does he need now?"];

    /// <summary>
    /// Names of pictures, usable wherever a Sprite is wanted. Need, Clothes, Fan, Blanket, Wheel
    /// and Peg are painted in Paint below, and their text is the key that joins the painting to its
    /// use. Because Clothes is a string in this class, the type with the same name must be written
    /// Lessons.Clothes, as in Warm and InTrunks; without the prefix the compiler takes the string.
    /// </summary>
    const string
        Need = "snail with an empty hand",
        Clothes = "coat, scarf and gloves",
        Towel = "towel",
        Stethoscope = "🩺",
        Oven = "oven",
        Fan = "a fan that blows",
        Doctor = "👩🏻‍⚕️", BakerHead = "👨🏻‍🍳", FarmerHead = "👨🏻‍🌾", Peg = "peg", Blanket = "red blanket", Wheel = "wheel of a car";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the pictures are
    /// registered before a scene can ask for them. For that it has to stay static, without
    /// parameters or result, and visible inside the assembly. Each picture is handed over as a
    /// function that draws it.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Later pieces lie over earlier ones, here and in the other drawings. So the bubble comes
        // before the question mark, which would otherwise vanish behind it.
        Sprite.Paint(Need, 512, () => Group("", 0, 0, 560, 560,
            Pic("💭", 90, 130, 300),
            Text("?", 190, 90, 160, 200, color: Color.Orange, weight: 800),
            Pic("🐌", -90, -130, 300),
            Pic("🫴🏻", 150, -170, 180)));
        Sprite.Paint(Clothes, 512, () => Group("", 0, 0, 560, 560, Pic("🧥", -30, 20, 470), Pic("🧣", -30, 130, 230), Pic("🧤", 170, -170, 220)));
        // Each blade sits 90 above the middle of a group without size, and the group is turned by
        // 0, 120 or 240 degrees, so the blades swing round the hub instead of round themselves. A
        // blade is 150 long and reaches from 15 to 165, which keeps it inside the air with its
        // radius of 175. Cage, air, blades and hub share the centre 0, 70 and must be moved
        // together.
        Sprite.Paint(Fan, 512, () => Group("", 0, 0, 560, 560,
        [
            Flat("foot", 0, -240, 260, 50, "#5B6E91", 25),
            Flat("pole", 0, -140, 40, 200, "#5B6E91", 10),
            Pill("cage", 0, 70, 390, 390, "#5B6E91"),
            Pill("air", 0, 70, 350, 350, "#E4F4FF"),
            .. Enumerable.Range(0, 3).Select(i => Group("blade", 0, 70, 0, 0, Pill("blade", 0, 90, 110, 150, "#3D9BFF")).Turned(i * 120)),
            Pill("middle", 0, 70, 80, 80, Color.Orange),
        ]));
        Sprite.Paint(Blanket, 512, () => Group("", 0, 0, 560, 560, Duvet(0, 0, 500, 400, Color.Red)));
        // Three discs with one centre, the largest first, because each later one covers the middle
        // of the one before. It is the loose wheel in the car pictures and the spare wheel that
        // Told offers.
        Sprite.Paint(Wheel, 512, () => Group("", 0, 0, 560, 560, Scenic.Oval(0, 0, 520, 520, "#3B3F58", "#23263A"), Scenic.Oval(0, 0, 300, 300, "#C9D3E4", "#8FA3BC"), Scenic.Oval(0, 0, 90, 90, "#5B6E91")));
        // This name has no constant. The doctor's entry in needs repeats the text, so both must be
        // changed together.
        Sprite.Paint("doctor who waves", 512, () => Group("", 0, 0, 500, 500, Friend(Doctor, 0, Pose.Wave, .98f, -245)));
        // Painted at 128 instead of 512, since pegs are shown small, at sizes from 90 to 130. It
        // is a single shape without a group around it.
        Sprite.Paint(Peg, 128, () => Flat("peg", 0, 0, 34, 120, "#E0A878", 10));
    }

    /// <summary>
    /// At 2000 it is wider than the 1990 that V2 uses to fill the stage, so no end of the line is
    /// seen. The pegs don't follow it: whoever changes y must also move them, which hang about 10
    /// below it.
    /// </summary>
    static Node Line(float y) => Flat("line", 0, y, 2000, 10, "#8A5A3C", 0);

    // Whoever is wet hangs by the sleeves.
    static Node[] Hung(string who, float x, float size = .9f, float top = 300)
    {
        // The arms are up in this pose, so the sleeves reach the line. The height of -170 is fixed
        // and doesn't follow size, so another size needs a look at where the hands end.
        var friend = Friend(who, x, Pose.Cheer, size, -170);
        // Four nodes for each figure: the friend, two pegs and a drop. The pegs come after the
        // friend so that they hold the sleeves from the front, and their distance grows with the
        // figure: size .88 puts them 149.6 apart. V1 hangs up five friends from -740 to 740 in
        // steps of 370, which makes 20 nodes in one flat list.
        return [friend.Floating(), .. SideBySide(2, 170 * size).Select(side => Pic(Peg, x + side, top, 90)), Pic("💧", x + 30, -300, 60)];
    }

    // His coat is as brown as a tent.
    static Node InHisCoat(float x, Pose pose, float size = 1.15f, float y = Ground) =>
        Friend("bear", x, pose, size, y).Dressed("#F04B52", "#3D6FD9", shoes: "#3B4A66");

    // Water from side to side.
    static Node InTheLake(params IEnumerable<IPiece?> there) => View(Place.River, 1.5f, 0, 130, [Flat("water", 0, -330, 2000, 500, "#3D9BFF", 0), .. there, Flat("wave", 0, -430, 2000, 330, "#3D9BFF", 60)]);

    /// <summary>
    /// Fifteen pages, each with one or more spoken lines and the picture for them. InHisCoat keeps
    /// the bear's clothes the same from page to page; only for the rabbit's jumper is he dressed
    /// otherwise. Its ribs follow the curve of the collar: i runs from -6 to 6, the middle rib
    /// starts at 10 and the outer ones at -26, which is higher, since y grows downwards in a path.
    /// The collar is drawn last and covers their upper ends. On the last page the splash waits
    /// until 3.4, because the bear only starts to run at 1.2.
    /// </summary>
    public Node V1() => Story(
        ([("bear happy", "A lake! I'm coming!")],
            View(Place.River, 1.4f, 200,
                Friend("panda", -620, Pose.Stand, .9f, -330).Feels(Feeling.Surprised, 1),
                InHisCoat(560, Pose.Run, 1.7f, -430).Walks(0, .2f))),
        ([("panda scared", "Bear! Stop! You're still wearing your …")],
            View(Place.River, 1.3f, -200,
                Pic("splash", 430, -130, 700).Floating().Comes(.6f),
                InHisCoat(430, Pose.Jump, .95f, 0).Floating(),
                Friend("panda", -360, Pose.Shout, 1.75f, -600))),
        ([("bear happy", "The water is lovely!")],
            // Only his head and his back look out.
            InTheLake(InHisCoat(-160, Pose.Swim, 1.8f, -460), Flat("wave", 0, -370, 2000, 460, "#3D9BFF", 60), Pic("rubber-duck", 620, -60, 330).Bobs(0, 60, .3f))),
        ([("panda", "You need swimming trunks, Bear!")],
            View(Place.River, 1.7f, 300, 84, Friend("panda", 60, Pose.Hold, 1.9f, -620, Dyed("🩳", "#FF9A4A")))),
        ([("bear surprised", "Why? … Oh.")],
            InTheLake(
                InHisCoat(-130, Pose.Hold, 1.6f, -680).Feels(Feeling.Surprised).Looks(8, 4).Floating(),
                // His shoe has left him, and somebody has moved in.
                AsOne(Pic("🐟", 480, 10, 230), Pic("👟", 480, -130, 400)).Bobs(0, 40, .3f).Bobs(0, 40, 1.1f))),
        ([("bear", "Brrr!")],
            View(Place.River, Mood.Evening, 1.6f, -200,
                InHisCoat(0, Pose.Shoulders, 1.8f, -560).Feels(Feeling.Worried).Trembles(.1f),
                Pic("🐟", 190, -170, 260).Wobbles(14, .2f).Wobbles(14, .9f),
                Pic("❄️", -580, 200, 260), Pic("❄️", 600, 60, 180))),
        ([("mei worried", "He's cold. He needs warm clothes.")],
            View(Place.River, Mood.Evening, 1.4f, 300,
                InHisCoat(330, Pose.Shoulders, 1.4f, -400).Feels(Feeling.Worried).Trembles(),
                Pic(Clothes, -60, -180, 430),
                Friend("mei", -560, Pose.Point, 1.5f, -400).FacingRight())),
        ([("rabbit", "He can have mine!")],
            // It is made for a rabbit: his head doesn't come out of its collar.
            View(Place.River, Mood.Evening, 1.8f, -300, 96,
                Friend("bear", -330, Pose.Shrug, 1.5f, -600).Dressed("#2FA85B", "#3D6FD9").Feels(Feeling.Surprised),
                AsOne([Scenic.Cut("M -234 -40 Q 0 50 234 -40 Q 240 100 176 200 Q 0 238 -176 200 Q -240 100 -234 -40 Z", 26, "#5DB583", "#3F8F63").At(-318, 0),
                    .. Enumerable.Range(-6, 13).Select(i => Scenic.Stroke($"M {i * 34} {10 - i * i} Q {i * 37} 100 {i * 26} {206 - i * i / 2}", 7, "#357F57").At(-318, 0)),
                    Scenic.Stroke("M -234 -40 Q 0 50 234 -40", 40, "#73C798", "#55AC7C").At(-318, 0)]),
                Friend("rabbit", 460, Pose.Clap, 1.5f, -600))),
        ([("jun", "He needs a towel, too.")],
            View(Place.Park, Mood.Evening, 1.4f,
                // His puddle is a lake already.
                Pool(-230, -360, 1300), InHisCoat(-420, Pose.Shoulders, 1.45f, -390).Feels(Feeling.Worried), Pic("rubber-duck", 60, -260, 260).Bobs(0, 20, .3f), Friend("jun", 560, Pose.Point, 1.4f, -390))),
        ([("mouse", "Take mine!")],
            View(Place.Park, Mood.Evening, 1.9f,
                InHisCoat(400, Pose.Shrug, 1.9f, -700), Friend("mouse", -460, Pose.Carry, 1.5f, -400, Towel).FacingRight())),
        ([("fox happy", "He needs an oven!"), ("owl", "No, Fox. A bear isn't a cake.")],
            View(Place.River, Mood.Evening, 1.3f,
                Friend("fox", -680, Pose.Push, 1.3f, -390).AtIt().FacingRight(),
                Pic(Oven, -270, -140, 520),
                InHisCoat(220, Pose.Mouth, 1.25f, -390).Feels(Feeling.Scared),
                Friend("owl", 690, Pose.PointUp, 1.2f, -390))),
        ([("mei", "He needs sun and wind.")],
            View(Place.River, 1.3f, -200,
            [
                Line(400),
                .. SideBySide(2, 230).Select(x => Pic(Peg, 200 + x, 390, 130)),
                InHisCoat(200, Pose.Cheer, 1.25f, -300).Turns(9, .3f, .6f).Turns(-9, 1.2f, .6f).Turns(6, 2.1f, .6f),
                Pic(Fan, -620, -130, 560),
                Pic("💨", -270, 20, 330),
                Pic("🌞", 720, 190, 330),
            ])),
        ([("panda", "And he needs a hug!")],
            View(Place.River, Mood.Evening, 1.8f, 200, 96,
                Together("panda", Pose.Hug, "bear", 0, 1.9f, -600),
                Pic("💦", -600, 60, 300),
                Pic("💦", 600, 60, 300))),
        ([("mei", "What do we need? Towels!")],
            View(Place.River, Mood.Evening, 1.2f,
            [
                Line(310),
                .. new[] { "fox", "panda", "bear", "rabbit", "mei" }.SelectMany((who, i) => Hung(who, -740 + i * 370, .88f)),
            ])),
        ([("bear happy", "I'm dry! I'm warm! Thank you! And now …")],
            View(Place.River, Mood.Evening, 1.4f, 200,
                InHisCoat(160, Pose.Run, 1.4f, -420).Walks(-340, 1.2f),
                Friend("panda", 660, Pose.Head, 1.35f, -400).Feels(Feeling.Surprised),
                Pic("splash", -420, -160, 860).Floating().Comes(3.4f))));

    /// <summary>So much water has run off somebody.</summary>
    static Node Pool(float x, float y, float width, string light = "#9BDDFA", string dark = "#4FA8DE") =>
        AsOne(Scenic.Oval(x, y, width, width * .17f, light, dark), Scenic.Oval(x - width * .1f, y + width * .025f, width * .55f, width * .05f, "#FFFFFF70"));

    /// <summary>His head and his hat look out of the roof.</summary>
    static Node Driven(float x, float y, float size) =>
        AsOne(Pic(Doing(FarmerHead, Pose.Wave), x + .125f * size, y + .32f * size, .86f * size), Pic("🚜", x, y, size));

    /// <summary>
    /// Clothes are flags, so | puts several on at once. The mask keeps its height of 330 and its
    /// size of 210 whatever size Jun has; V3 uses 1.35, and another size needs other numbers for
    /// the mask.
    /// </summary>
    static Node InTrunks(float x, float size) =>
        AsOne(Friend("jun", x, Pose.Shoulders, size).Wears(Lessons.Clothes.Bathing | Lessons.Clothes.Shorts).Dressed("#F7C8A8").Feels(Feeling.Worried), Pic("🤿", x, 330, 210));

    /// <summary>
    /// The order is a contract. In V2 the eight replies of a question stand in this order, and the
    /// numbers in Others are positions in this list, from doctor = 0 to water = 7. An entry that is
    /// moved or added changes what every reply and every number there means. The names must also
    /// match the answers in V2 letter by letter.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] needs =
        [("doctor", "doctor who waves"), ("warm clothes", PictureOf("warm clothes")), ("fan", Fan), ("time", "⏳"), ("food", "🍲"), ("money", "💰"), ("towel", PictureOf("towel")), ("water", "glass of water")];

    /// <summary>
    /// Each row holds what is said, the name of the right thing, one reply for each entry of needs,
    /// and the picture that follows. The reply that praises has to stand at the position of the
    /// answer: "warm clothes" is number 1 in needs, so Jun's second reply is the right one. "food"
    /// is number 4, so Fox's fifth is. The eight answers use each need once.
    /// </summary>
    public Node V2()
    {
        // What the things say, in their order, and what comes of the right one.
        (string Line, string Answer, string[] Replies, Node Then)[] asked =
        [
            ("Jun is standing in the snow in his swimming things.", "warm clothes",
                [
                    "He isn't ill yet!",
                    "He's cold. He needs warm clothes. Now only his nose is cold!",
                    "More wind? Brrr!",
                    "An hour? He's nearly an icicle!",
                    "He can't chew. His teeth are going click-click.",
                    "Coins are cold, too.",
                    "That's a very small coat.",
                    "Snow is water, and he has enough!",
                ],
                Page(
                    new Backdrop(Place.Snow, Mood.Snow),
                    Warm("jun", 0, Pose.Cheer, 1.35f, Ground), Friend("🐧", -560, Pose.Cheer, 1))),
            ("Fox's tummy is as loud as a radio.", "food",
                [
                    "Fox isn't ill, he's Fox!",
                    "You can't eat a scarf.",
                    "It blows the smell of soup to him. Poor Fox!",
                    "He can't wait one minute.",
                    "He needs food. One plate, two plates … good!",
                    "It's hard, and it tastes of iron.",
                    "That's for after the soup.",
                    "Now his tummy is talking and gurgling.",
                ],
                Page(Place.Kitchen, Friend("fox", 0, Pose.Eat, 1.4f, holds: "🍲"), Table(560, Ground, 460, 240), AsOne(Enumerable.Range(0, 3).Select(i => Scenic.Oval(560, -95 + i * 24, 320, 56, "#FFFFFF", "#C9D8EA"))))),
            ("Rabbit is coming out of the rain. Drip, drop!", "towel",
                [
                    "For wet ears? No.",
                    "First she must be dry.",
                    "Help! Her ears are flying off!",
                    "Yes, but it takes all night.",
                    "The carrot gets wet, too.",
                    "You can't dry ears with coins.",
                    "She needs a towel. Now she looks like a dandelion!",
                    "Even more? Oh no!",
                ],
                Page(Place.LivingRoom, Friend("rabbit", 0, Pose.Hold, 1.45f, holds: Towel), Pic("✨", -260, 260, 200), Pic("✨", 260, 260, 200))),
            ("Panda is hot, his nose is red, and he's coughing.", "doctor",
                [
                    "He needs a doctor. Say \"Aaah\", Panda!",
                    "He's hot already.",
                    "That's too cold for his nose.",
                    "Yes, but somebody must look at him first.",
                    "He doesn't want any. Not even cake!",
                    "You can't buy a new nose.",
                    "A handkerchief is enough.",
                    "That's good, but it doesn't stop the cough.",
                ],
                Page(Place.Bedroom, Friend("panda", -260, Pose.Mouth, 1.3f), Friend(Doctor, 330, Pose.Hold, 1.15f, holds: Stethoscope))),
            ("Mum is cooking for twenty people in July.", "fan",
                [
                    "She's just hot.",
                    "A coat? In July?",
                    "She needs a fan. Whoosh! The salad is flying, too.",
                    "An hour? She's nearly soup!",
                    "There's food everywhere!",
                    "Paper money makes a little wind … but no.",
                    "It's in the soup.",
                    "The pot is full, thank you.",
                ],
                Page(Place.Kitchen,
                    Pic(Fan, -420, -110, 520),
                    Pic("💨", -60, 60, 260),
                    Friend("mum", 260, Pose.Cheer, 1.1f),
                    Pic("🥬", 60, 330, 170),
                    Pic("🍅", 260, 380, 130))),
            ("Snail wants to visit the sea. It's over the hill.", "time",
                [
                    "She's slow, not ill.",
                    "They're too heavy for her house.",
                    "It blows her back!",
                    "She needs time. See you next summer!",
                    "There's salad all the way.",
                    "No bus stops for a snail.",
                    "First she must get there.",
                    "The sea is full of it.",
                ],
                Page(Place.Beach, Pic("⛱️", 330, 60, 620), Friend("snail", 100, size: 2.2f), Pic("⏳", -560, -40, 640))),
            ("Zarir wants the big hat in the shop window.", "money",
                [
                    "He isn't ill. He just wants a hat.",
                    "He has a coat. He wants that hat!",
                    "The hat is flying down the street!",
                    "The shop is open, but his purse is empty.",
                    "The shop doesn't take sandwiches.",
                    "He needs money. Now he needs a bigger head!",
                    "That isn't a hat, Zarir!",
                    "Hats don't like it.",
                ],
                Page(Place.Street, Friend("zarir", 0, Pose.Cheer, 1.2f), Pic("🎩", 0, 305, 440))),
            ("The sunflower is hanging its head.", "water",
                [
                    "\"Say Aaah, flower!\" No.",
                    "A scarf for a flower? Pretty, but no.",
                    "Now it's drier than before.",
                    "It can't wait.",
                    "It can't eat a sandwich.",
                    "Flowers have no pockets.",
                    "It isn't wet. That's the problem!",
                    "It needs water. Look, it's standing up!",
                ],
                Page(Place.Garden, Pic("🌻", 0, 0, 800), Pic("💧", -330, -60, 150), Pic("💧", 330, -60, 150))),
        ];
        // A photo has round corners, which lie outside the stage.
        const float width = 1990;
        // One data entry for each question, in the order of asked. Names and replies are paired by
        // position, so a row with its replies in another order would compile and still say the
        // wrong thing.
        var part = new C7_L24_V2
        {
            rightAudio = "fx:right",
            data = [.. asked.Select(a => Replies.Of<C7_L24_V2_Data>(needs.Select(n => n.Name), a.Replies))],
        };
        // Kept in an array because the same nodes are used three times: as what follows the right
        // thing, as the last picture that replaces the things, and inside the views. A lazy query
        // would build new pictures at each use, and the links would point to nodes that aren't on
        // the stage.
        Node[] after = [.. asked.Select(a => Later(Photo(a.Then, 0, 0, width)))];
        // The sizes differ so that the doctor stands taller than a towel: 550 against 345. The
        // pivot set below lies 172 above the lower edge of each thing, whatever its height. A
        // height of 345 gives about .5, the middle, and 550 gives about .31. So things put at the
        // same y have their feet on one level, and the tall ones only rise higher. A height of
        // zero would spoil the division.
        Node[] things = [.. needs.Select(n => Findable(n.Name, n.Picture, 0, 0, n.Name switch { "doctor" => 550, "warm clothes" => 400, "fan" => 430, "time" or "water" => 390, _ => 345 }))];
        // All stand on the same ground.
        foreach (var thing in things) thing.Pivot = new(.5f, 172 / thing.Height);
        // What it does fills the stage, and nothing lies before the last picture.
        foreach (var (question, then) in asked.Zip(after)) things.First(t => t.Name == question.Answer)["right"].With(new Follows { then = then }, new GivesWay { answers = things });
        // The things come after part.img in the list below and would lie over the last picture. So
        // that picture gets one Instead for each of the eight things.
        after[^1].With(things.Select(thing => new Instead { of = thing }));
        // View i belongs to question i. It holds Owl's look through the telescope and, over it,
        // the picture that follows; both have the same width, so the second covers the first.
        // LooksOut varies by number: 0 is the living room by day, 1 the library by day, 2 the
        // living room in the evening and 3 the library in the evening, and 4 starts again by day.
        part.img = Group("views", 0, 0, 0, 0, asked.Select((_, i) => Group("view", 0, 0, 0, 0, Photo(LooksOut(i), 0, 0, width), after[i])));
        // Without this all eight views would lie on top of each other at the start.
        part.img.Children.ShowOnly(0);
        // First two told pages, then the game, then line and answer of each question. ThreeAtOnce
        // gets the right thing and two others as positions in needs: question 0 has 1 for warm
        // clothes and 6 and 4 for towel and food. No pair in Others may hold the right number of
        // its own question, or one thing would be wanted in two places. FindIndex gives -1 for an
        // unknown answer, but the loop above has thrown by then, because First finds nothing.
        return ToldThenTapped.Of(part, Place.LivingRoom,
            [
                ("owl", "Everybody needs something.",
                    Page(Place.LivingRoom,
                        Friend("owl", -640, Pose.Point, 1.1f),
                        Friend("mouse", -200, Pose.Hold, 1.5f, holds: "🧀"),
                        Friend("bear", 220, Pose.Hold, 1.05f, holds: "🍯"),
                        Friend("snail", 620, size: 1.5f))),
                ("owl", "I can see them all from my window. Help them!",
                    Page(Place.LivingRoom,
                        Panel("window", 260, 80, 900, 620, "#8A5A3C",
                            Photo(Page(Place.Street, Friend("panda", -300, Pose.Wave, 1.2f), Friend("fox", 300, Pose.Wave, 1.2f)), 0, 0, 850)),
                        Friend("owl", -560, Pose.Eyes, 1.2f))),
            ],
            [
                part.img,
                AsOne(new ThreeAtOnce { Part = part, Right = [.. asked.Select(a => Array.FindIndex(needs, n => n.Name == a.Answer))], Others = [[6, 4], [7, 5], [2, 1], [5, 4], [1, 5], [5, 4], [3, 1], [4, 3]], Things = things, Places = [new(60, -170), new(400, -170), new(740, -170)], ChangesSides = true }),
                .. things,
            ],
            [.. asked.Select(a => (a.Line, a.Answer))]);

        // Owl sees them from her window, and tells what she sees.
        static Node LooksOut(int i) => View(new(i % 2 == 0 ? Place.LivingRoom : Place.Library, i / 2 % 2 == 0 ? Mood.Day : Mood.Evening), 1.2f + i % 3 * .15f, 180, 30,
            Friend("owl", i % 2 == 0 ? -530 : 530, Pose.UseATelescope, 1.3f));
    }

    // It rings with the line, and whenever the child likes.
    static Node Bell(float x, float y = 250)
    {
        // Has the same sound as the bell's own start below, so a tap sounds like the first ring.
        // Change both names together.
        var ring = new C7_L24_Clock_Ring { ring_clip = "fx:ding" };
        // The bell swells to 1.2 in the first .15 and goes back to 1 from .2 on. The second step
        // has to start after the first has ended, or both would pull at the size at once.
        var bell = Group("bell", x, y, 230, 230, new Picture("🛎️"), ring).Sounds("fx:ding", 0).Grows(1.2f, 0, .15f).Grows(1, .2f, .2f);
        // The click is tied to this very ring object, which was put into the bell's group above.
        bell.Need<Button>().Clicked.Add(ring.ClockRing);
        return bell;
    }

    /// <summary>
    /// Six lines with a picture each. A bell stands in the picture exactly where the line has a
    /// "Ding!", so the fourth has none; a bell there would ring into a line without it. It stands
    /// at -120 where there is a table and at -250 where there is only the ground.
    /// </summary>
    public Node V3() => Song("bear,fox", "captain",
        ("Ding! What do you need? I need a spoon,",
            View(Place.Restaurant, 1.5f, 200, 60, Friend("bear", -330, Pose.Sing, 1.6f, -520), TableEdge(-250, "#F7B2C4"), Pic("🍲", 160, -80, 430), Bell(620, -120))),
        ("Ding! And a towel, and I need it soon!",
            View(Place.Restaurant, 1.7f, -300, 60,
                Friend("fox", -130, Pose.Shoulders, 1.6f, -560, wears: "🍲").Feels(Feeling.Surprised), Pic("💦", 230, 130, 330), TableEdge(-250, "#F7B2C4"), Bell(620, -120))),
        ("Ding! He's cold! He needs warm clothes,",
            View(Place.Snow, Mood.Snow, 1.4f, 0, 60,
                InTrunks(-60, 1.35f).At(0, -50), Friend("mei", -620, Pose.Carry, 1.4f, -390, "🧥").FacingRight(), Bell(640, -250))),
        ("A hat for his ears and a scarf for his nose.",
            View(Place.Snow, Mood.Snow, 1.8f, 300, 60, Warm("jun", 130, Pose.Clap, 1.5f, -500), Friend("mei", -560, Pose.Clap, 1.4f, -500))),
        ("Ding! A farmer needs a tractor and sun,",
            View(Place.Farm, 1.3f, 0, 60, Pic("🌞", -110, 290, 300),
                AsOne(Friend("🐄", 300, Pose.Cheer, .62f, 92).Floating().Meant(), Pic("🚜", 200, -110, 700)), Friend(FarmerHead, -540, Pose.Cheer, 1.02f, -390), Bell(760, -250))),
        ("And I need you, for we need fun! Ding!",
            View(Place.Restaurant, Mood.Evening, 1.3f, 0, 60,
                Friend("bear", -640, Pose.Dance, 1.3f, -390), Friend("fox", -180, Pose.Dance, 1.3f, -390), Friend("mei", 280, Pose.Dance, 1.3f, -390), Bell(700, -250))));

    /// <summary>From the hat to the boots.</summary>
    static Node Warm(string who, float x, Pose pose, float size, float y, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds, "woolly-hat").Wears(Lessons.Clothes.Coat | Lessons.Clothes.Scarf | Lessons.Clothes.Gloves | Lessons.Clothes.Boots);

    // The whole family sits in it, and it has no roof.
    static Node Car(float x, float y, float size, bool lacksAWheel = false) => Group("car", x, y, 0, 0,
        [
            Near("car", 0, 0, size),
            .. new[] { "dad", "mum", "jun", "mei" }.Select((who, i) => Friend(who, (i - 1.5f) * .137f * size + .03f * size, i == 0 ? Pose.Stand : Pose.Wave, size / (who is "dad" or "mum" ? 2200 : 2000), -.012f * size).Floating().Meant()),
            Near("car front", 0, 0, size),
            lacksAWheel ? Scenic.Oval(-.26f * size, -.109f * size, .27f * size, .27f * size, "#3A1420", "#1F0E18") : null,
        ]);

    /// <summary>
    /// The family's trip is told in twelve pages, and the seven questions of OnTheWay go back over
    /// it in the same order: rain, wheel, sandwiches, way, dark, cold, door. If a mishap changes in
    /// the story, its question must change, too.
    /// </summary>
    public Node V4()
    {
        // One text for what is written and what Mum says, so the two can't differ.
        const string inside = "Click! Who wants a hot bath?";
        var part = new C7_L24_V4 { rightAudio = "fx:right", f_str = inside, a_clip = Spoken(inside, "mum") };
        // Held in a variable because the loop below renames nodes inside these pages, and OnPages
        // must get the same ones. A second call of OnTheWay would bring new pages with the old
        // names. After the loop the child can no longer be found as "waits", so the loop can run
        // only once over them.
        var asked = OnTheWay();
        // What is needed is taken from its place.
        foreach (var thing in asked.SelectMany(page => page.Spots)) thing["waits"].Name = "img";
        // Car draws the family between the body and the front of the car, so they sit in it and
        // not on it, and it measures seats and wheel as parts of its size, which is why it works
        // at 1250 and at 2700. On the rainy page the drops fall one after the other, .15 apart,
        // and each pair ends 50 lower than the one before, because i / 2 is a whole number: drops
        // 0 and 1 stop at 330, 2 and 3 at 280, 6 and 7 at 180.
        var scene = ToldThenTapped.OnPages(part, Place.Street, "mum", asked,
        ([("dad happy", "To the sea! We have everything.")],
            View(Place.Street, 1.2f, 0, 60,
                Pic("🏠", -620, 130, 760).Floating(), Car(280, -130, 1250), AsOne(Pic("🧳", 735, 200, 230), Pic("⛱️", 845, 180, 230)))),
        ([("mei worried", "It's raining … in here!")],
            // From so near one sees the drops on their hair.
            View(Place.Street, Mood.Rain, 1.8f, -300, 60, Car(0, -470, 2700), AsOne(new[] { -550, -390, -180, -20, 190, 340, 560, 710 }.Select((x, i) => Pic("💧", x, 480, 120).Moves(x, 330 - i / 2 * 50, .1f + i * .15f, .5f))))),
        ([("dad surprised", "Bang? What's that?")],
            // It lies on its nose, and a wheel rolls on without it.
            View(Place.Hills, 1.3f, 0, 60, Car(260, -60, 1300, true).Turned(-9), Pic("💨", -130, -300, 300), Pic(Wheel, -330, -220, 380).Moves(-720, -220, .3f, 3).Turns(-400, .3f, 3))),
        ([("jun hungry", "Where are the sandwiches?")],
            View(Place.Hills, Mood.Evening, 1.5f, -300, 60, Friend("jun", -420, Pose.Shoulders, 1.6f, -420), Pic("🧺", 380, -130, 640), Pic("🕸️", 380, 230, 300))),
        ([("mum shy", "At home, on the table.")],
            View(Place.Kitchen, Mood.Evening, 1.5f, 200, 60, Friend("🐈", -260, Pose.Bow, 1.9f, -260), TableEdge(-250), Pic("🥪", 420, -90, 460))),
        ([("dad", "This way!")],
            View(Place.Hills, Mood.Evening, 1.5f, 200, 60,
                Signpost(640, -400, "sea", "home"), Friend("dad", -160, Pose.Point, 1.45f, -420).Looks(-8), Friend("🐄", -720, Pose.Sit, .8f, -400))),
        ([("mum", "No, this way!")],
            View(Place.Hills, Mood.Evening, 1.7f, -300, 100,
                Friend("mum", 330, Pose.Point, 1.7f, -560), Friend("🐄", -480, Pose.Cheer, 1.5f, -420))),
        ([("pip worried", "It's dark. I can't see my own feet.")],
            View(Place.Hills, Mood.Night, 1.6f, 0, 60, Flat("dark", 0, 0, 2000, 1100, "#0B1233B0", 0), Pic("👀", 0, 60, 620))),
        ([("mum", "Is there a blanket?")],
            View(Place.Hills, Mood.Night, 1.4f, 300, 60,
                Friend("mum", -360, Pose.Shoulders, 1.4f, -400).Trembles(), Pic("❄️", 60, 300, 230), Friend("dad", 420, Pose.Shoulders, 1.35f, -400).Feels(Feeling.Shy).Trembles())),
        ([("jun happy", "A house! What a nice little house!")],
            View(Place.Hills, Mood.Night, 1.3f, 200, 60, Pic("soft light", 460, -60, 1100), Pic("🏠", 460, -60, 720), Friend("jun", -430, Pose.Point, 1.6f, -400).FacingRight())),
        ([("mei surprised", "It's our house!")],
            FrontDoor(Friend("mei", -480, Pose.Mouth, 1.5f, -400))),
        ([("dad happy", "Who needs the sea?")],
            View(new(Place.Bathroom, Mood.Evening) { Without = Furnishing.Bath }, 1.2f, 0, 60,
                Friend("dad", -430, Pose.Cheer, 1.05f, -370), Friend("mum", 0, Pose.Cheer, 1.05f, -370), Friend("mei", 430, Pose.Cheer, 1.15f, -360),
                Near("long bath front", 0, -400, 1700), Pic("rubber-duck", 740, -130, 300))));
        // The position of the last entry, counted from zero: a list of eight gives 7. It is read
        // after OnPages has been given the part, and must stay after it.
        part.finale = part.contentList.Length - 1;
        return scene;
    }

    // Long strands, and only a nose looks out.
    static Node Fringe(float x, float y) => AsOne(
    [
        .. Enumerable.Range(-5, 11).Select(i => Cut($"M -17 -10 Q {-30 + i * 3} 120 {i * 7 - 8} {250 - Math.Max(0, 3 - Math.Abs(i)) * 34} Q {i * 7 + 6} {232 - Math.Max(0, 3 - Math.Abs(i)) * 34} {24 + i * 3} 110 L 17 -10 Z",
            6, i % 2 == 0 ? "#FFD873" : "#F6BF4E", "#E09A34").At(x + i * 27, y + 30 - i * i * 2)),
        Oval(x, y + 38, 230, 90, "#FFE08A", "#F6BF4E"),
    ]);

    // Everybody gets what the work needs, and begins at once.
    public Node V5()
    {
        // A thing, and how it is called when it doesn't help.
        (string Name, string With, Sprite Picture)[] things =
        [
            ("police car", "in a police car", "🚓"), ("scissors", "with scissors", "✂️"), ("paintbrush", "with a paintbrush", "🖌️"), ("horse", "on a horse", "🐎"), ("rocket", "in a rocket", "🚀"),
            ("classroom", "in a classroom", "🏫"), ("stethoscope", "with a stethoscope", PictureOf("stethoscope")), ("oven", "in an oven", PictureOf("oven")), ("tractor", "with a tractor", "🚜"), ("plane", "in a plane", "✈️"),
            ("playground", "on a slide", "🛝"), ("swimming pool", "in a swimming pool", Wheel),
        ];
        (string Deed, string With)[] deeds =
        [
            ("plough a field", "tractor"), ("hear a heart", "stethoscope"), ("bake rolls", "oven"), ("cut hair", "scissors"), ("paint a hill", "paintbrush"),
            ("fly to the moon", "rocket"), ("fly to Paris", "plane"), ("catch a fast car", "police car"), ("ride after cows", "horse"), ("teach twenty children", "classroom"),
        ];
        // Makes a sentence for each pair of deed and thing, 10 times 12. For "cut hair" the
        // scissors give "You can cut hair with scissors!" and the horse gives "You can't cut hair
        // on a horse!". The deeds stand in the order of the questions below; a question that moves
        // must take its deed along.
        var part = new C7_L24_V5 { data = [.. deeds.Select(d => Replies.Of<C7_L24_V5_Wrong_Data>(things.Select(t => t.Name), things.Select(t => $"You {(t.Name == d.With ? "can" : "can't")} {d.Deed} {t.With}!")))] };
        // Counts the calls of Asked, which shares this variable, so that Mei's pose changes from
        // question to question: Think, Ask, Shoulders, and for the fourth Think again.
        var number = 0;
        // Asked builds nine of the ten pages. The last is written out, because its classroom and
        // pool are drawn here and need a Spot of their own size. Its three names still have to be
        // those in things, since the replies go by name. The school is drawn large around 290, 20,
        // then made smaller by .62 and moved by 110, -122: 290 * .62 + 110 is about 290 and 20 *
        // .62 - 122 about -110, the centre of its Spot. Change one of these numbers and the
        // picture leaves the place that is tapped.
        var scene = By(part, () => AskOnPages(Place.Street, "mei",
            Asked("A farmer has a big, big field. What does he need?", "tractor", "A farmer needs a tractor. Brrrm!", Place.Street, ["tractor", "rocket", "police car", "plane"],
                View(Place.Farm, Mood.Day, 1.5f, Driven(200, -95, 780).Moves(-400, 0, .1f, 1.8f),
                    AsOne(SideBySide(3, 230).Select((x, i) => Pic("🌱", 560 + x, -260, 230).Comes(.8f + i * .2f))))),
            Asked("The doctor wants to hear your heart.", "stethoscope", "A stethoscope! Boom-boom, what a happy heart.", Place.Park, ["stethoscope", "scissors", "paintbrush", "oven"],
                Close(Place.Hospital, Friend(Doctor, -640, Pose.Hold, 1.1f, holds: Stethoscope), Friend("fox", -130, Pose.Laugh, 1.3f), Pic("❤️", 480, 60, 620).Wobbles(8, .2f).Wobbles(8, .9f))),
            Asked("The baker has a hundred cold rolls.", "oven", "Ten minutes, and they smell wonderful.", Place.Room, ["oven", "paintbrush", "scissors", "stethoscope"],
                View(Place.Kitchen, Mood.Day, 1.5f, Pic(PictureOf("oven"), -330, -60, 760), Pic("smoke", -330, 330, 330).Comes(.2f), Friend("mouse", 380, Pose.Eat, 1.45f, holds: "🥐").Feels(Feeling.Yummy))),
            Asked("Rabbit can't see. Her hair is too long!", "scissors", "Snip, snip! Now you have eyes. Next, please!", Place.LivingRoom, ["scissors", "stethoscope", "paintbrush", "oven"],
                View(Place.Room, Mood.Day, 1.5f, Friend("rabbit", -600, Pose.Cheer, 1.2f), Friend("mei", -40, Pose.Hold, 1.2f, holds: "✂️"), Friend("bear", 520, Pose.Shrug, 1.1f), Fringe(520, 260))),
            Asked("The painter sees a green hill. What does he need?", "paintbrush", "Now the hill is on paper, and so is a sheep.", Place.Street, ["paintbrush", "tractor", "scissors", "stethoscope"],
                Close(Place.Hills, Friend("👨🏻‍🎨", -620, Pose.Hold, 1, holds: "🖌️"), Box(200, 40, 960, 760, 18, "#FFFFFF").Edged(18, "#C98E5C"),
                    Group("painting", 200, 40, 910, 710, new Mask(), Flat("sky", 0, 0, 940, 740, "#9AD8FF", 0), Oval(0, -330, 1100, 640, "#57C568")),
                    Friend("🐑", 200, Pose.Sit, .95f, -110).Comes(.3f).Meant())),
            Asked("The astronaut wants to visit the moon.", "rocket", "Five, four, three … hello, moon!", Place.Park, ["rocket", "plane", "police car", "tractor"],
                Page(Place.Space, Pic("🌝", 400, 20, 760), Friend("👩🏻‍🚀", -330, Pose.Hold, 1.1f, -330, "💐"), Pic("🚀", -760, 130, 330))),
            Asked("The pilot is flying two hundred people to Paris.", "plane", "Fasten your seat belts, please. Who is missing?", Place.Meadow, ["plane", "rocket", "police car", "horse"],
                Page(Place.Hills, Pic("✈️", 60, 30, 860).Moves(230, 130, .1f, 1.6f), Friend("👴🏻", -760, Pose.Run, .95f).FacingRight().Walks(-480, .1f).Feels(Feeling.Worried), Pic("🧳", -160, -270, 230))),
            Asked("The police officer sees a very fast car.", "police car", "Stop! Who is driving? A snail!", Place.Park, ["police car", "tractor", "horse", "rocket"],
                View(Place.Street, Mood.Day, 1.5f, Pic("🚓", 600, -130, 640).Moves(520, -130, .1f, 1), Friend("snail", -300, size: 1.4f, y: -300, wears: "bike-helmet").Floating().Meant(), Pic("🏎️", -330, -10, 1050).Floating())),
            Asked("The cowboy looks after two hundred cows.", "horse", "A horse! It knows every cow.", Place.Street, ["horse", "plane", "police car", "rocket"],
                Close(Place.Desert, Mood.Evening, Friend("🐄", -660, Pose.Run, 1.1f), Friend("🐄", -130, Pose.Run, 1.1f), Friend("jun", 500, Pose.RideAHorse, 1.2f, wears: "farmer's hat"))),
            new QuestionPage("Twenty children are waiting for Owl in the rain.", "classroom", View(Place.Meadow, Mood.Rain, 1.3f, 0, 50,
                Friend("mei", -720, Pose.Think, 1.1f), Standing("playground", "🛝", -240, 480),
                Spot("swimming pool", 740, -170, 460, 400, AsOne(
                    Scenic.Oval(740, -240, 470, 200, "#FFFFFF", "#C9D6E8"), Scenic.Oval(740, -232, 410, 156, "#7FD3FF", "#3D9BE0"), Scenic.Oval(700, -215, 220, 40, "#FFFFFF70"),
                    Pic("🛟", 800, -215, 130), Scenic.Stroke("M 0 0 V -130 Q 0 -170 40 -170 M 70 0 V -130 Q 70 -170 110 -170 M 0 -40 H 70 M 0 -90 H 70", 14, "#8FA3BC").At(570, -260)), []),
                Spot("classroom", 290, -110, 470, 500, AsOne(
                    // The school's door stands open, and it is warm and bright inside.
                    Box(290, 20, 640, 740, 24, "#F0C39A", "#D99F70"), Box(290, 400, 700, 70, 20, "#D8465C", "#A92F47"), Oval(290, -360, 560, 90, "#FFE7A0B0"),
                    Box(290, -40, 440, 620, 20, "#FFFFFF", "#E6EDF7"), Group("room", 290, -50, 400, 590, new Mask { Radius = 10 }, Landscape(Place.Classroom, .56f)),
                    Cut("M 0 -300 L -130 -260 L -130 340 L 0 300 Z", 6, "#5FA8E6", "#3D7FC0").At(84, -50), Cut("M 0 -300 L 130 -260 L 130 340 L 0 300 Z", 6, "#5FA8E6", "#3D7FC0").At(496, -50)).Sized(.62f).At(110, -122), [])),
                "Come in and sit down! You, too, duck.")
                .Then(Page(Place.Classroom, Friend("owl", -640, Pose.Point, 1.1f).FacingRight(), Friend("mei", -160, Pose.Write, 1), Friend("pip", 230, Pose.Write, 1.05f), Friend("🦆", 640, Pose.Sit, 1.1f)))));
        // Can only be looked up once the scene is built. If nothing below the scene had this
        // component, the line would end in an exception.
        part.img = scene.Below<TurnsWithQuestions>()!.Node;
        return scene;

        // Mei only tells who needs it.
        QuestionPage Asked(string line, string answer, string reply, Place place, string[] four, Node then)
        {
            // In the park she is on the other side.
            var side = place == Place.Park ? -1 : 1;
            // Side turns Mei and the things together: she is at -690 with the four moved 230 to
            // the right, or in the park at 690 with the four moved 230 to the left, so they never
            // stand on her. First throws for a name that isn't in things, so a typing error shows
            // as soon as the scene is built.
            return new QuestionPage(line, answer, View(place, 1.3f, 0, 50,
                [Friend("mei", side * -690, (number++ % 3) switch { 0 => Pose.Think, 1 => Pose.Ask, _ => Pose.Shoulders }, 1.15f), .. four.Zip(SideBySide(4, 350), (name, x) => Standing(name, things.First(t => t.Name == name).Picture, x + side * 230, 340))]), reply).Then(then);
        }
    }

    /// <summary>
    /// Six sentences and ten words. Word i fills the gap of sentence i, so the first six words must
    /// stay in the order of the sentences: "needs" is number 5 and belongs to "Everybody … a
    /// friend." The cake in the oven is put into a masked window by Baking, so it can grow to 2.1
    /// times its size and still not stick out of the stove.
    /// </summary>
    public Node V6()
    {
        // The last four are never right.
        string[] words = ["stethoscope", "oven", "tractor", "warm clothes", "towel", "needs", "bakes", "dries", "spoon", "ladder"];
        static Node Seen(Backdrop place, params IEnumerable<IPiece?> there) => AboveWords(place, there);
        // Each sentence has its picture before and after.
        (string Sentence, string Reply, Node Now, Node Then)[] asked =
        [
            ("The doctor listens with a …", "It hears every sandwich in me.",
                Seen(new(Place.Hospital), Friend(Doctor, -480, Pose.Listen, 1.05f).FacingRight(), Friend("fox", 60, Pose.Stand, 1.15f)),
                Seen(new(Place.Hospital), Friend(Doctor, -560, Pose.Hold, 1, holds: Stethoscope), Friend("fox", -100, Pose.Laugh, 1.15f),
                    Scenic.Oval(400, 160, 440, 380, "#FFFFFF", "#DDE5F3"), Scenic.Oval(140, 0, 70, 56, "#FFFFFF"), Pic("🥪", 400, 160, 260).Wobbles(8, .2f))),
            ("The baker's cake is in the …", "Don't open the door yet!",
                Seen(new(Place.Kitchen, Mood.Evening), Friend(BakerHead, -480, Pose.Point, .95f).FacingRight(), Baking(130, -60, 620, Pic("🧁", 0, 0, 200))),
                // It fills the oven, and he holds the door shut.
                Seen(new(Place.Kitchen, Mood.Evening), Baking(190, -60, 620, Pic("🧁", 0, -30, 260).Grows(2.1f, .1f, 1.2f)).Wobbles(3, .9f).Wobbles(3, 1.5f),
                    AsOne(new[] { -190, -120, -40, 50, 130, 195 }.Select((x, i) => Scenic.Oval(190 + x, 10 - i % 2 * 16, 120, 76, "#FF9AD0", "#F062B0").Comes(.8f + i * .08f))), Friend(BakerHead, -330, Pose.Push, .95f).AtIt().FacingRight())),
            ("The farmer is strong. He has a …", "It has the strength of a hundred horses.",
                Seen(new(Place.Farm, Mood.Rain), Friend(FarmerHead, -480, Pose.Shoulders, .95f), Pool(160, -320, 700, "#A87B55", "#7A5436"), Pic("🚗", 160, -200, 480)),
                Seen(new(Place.Farm, Mood.Rain), Pic("🚗", 330, -190, 430).Moves(260, -190, .1f, 1.2f), Scenic.Stroke("M 0 0 Q 110 50 260 10", 14, "#5B4636").At(-160, -190), Driven(-500, -80, 600),
                    // They gallop out of its chimney.
                    AsOne(Enumerable.Range(0, 4).Select(i => AsOne(Scenic.Oval(-190 + i * 205, 210 + i % 2 * 50, 270, 190, "#F1F4FAD8", "#C9D2E2D8"), Pic("🐎", -190 + i * 205, 225 + i % 2 * 50, 200).Bobs(0, 30, i * .15f)).Comes(.1f + i * .15f))))),
            ("The diver is cold. He needs …", "A thick coat and hot soup, please.",
                Seen(new(Place.Sea, Mood.Snow), Diver(-200, 1.05f), Pic("🧊", 330, -180, 360)),
                Seen(new(Place.Sea, Mood.Snow), Warm("👨🏻‍🦱", -200, Pose.Eat, .88f, Ground, "🍲"), Friend("🐧", 330, Pose.Laugh, 1))),
            ("The swimming teacher dries her hair with a …", "Hers is yellow, with ducks.",
                Seen(new(Place.Beach), Friend("👩🏻‍🦱", -200, Pose.Head, 1.05f).Wears(Lessons.Clothes.Bathing), Pic("💧", -440, 130, 150), Pic("💧", 60, 130, 150)),
                Seen(new(Place.Beach), Line(318), Friend("👩🏻‍🦱", -400, Pose.Laugh, 1.05f).Wears(Lessons.Clothes.Bathing), Scenic.Box(250, 60, 560, 520, 30, "#FFE27A", "#FFC93C"), Pic(Peg, 40, 310, 90), Pic(Peg, 460, 310, 90), AsOne(InRows(6, 3, 170, 220, 250, 60).Select(at => Pic("rubber-duck", at.X, at.Y, 160).Wobbles(8, .2f))))),
            ("Everybody … a friend.", "And these four have three friends each.",
                Seen(new(Place.Meadow, Mood.Evening), Friend("panda", -660, Pose.Shrug, .95f), Friend("bear", -260, Pose.Think, .95f), Friend("fox", 130, Pose.Shrug, .95f), Friend("rabbit", 500, Pose.Think, .95f)),
                Seen(new(Place.Meadow, Mood.Evening), Together("panda", Pose.Hug, "bear", -400, 1.05f), Together("fox", Pose.Hug, "rabbit", 260, 1.05f), Pic("❤️", -60, 300, 200).Grows(1.3f, .1f, .5f))),
        ];
        // The size of the gap. The cards have the same height but are 390 wide, so a card lies in
        // it with 20 free on each side.
        const float width = 430, height = 116;
        // One below the other in steps of 134. With a height of 116 that leaves 18 between two
        // cards.
        Vector2[] places = [new(755, 330), new(755, 196), new(755, 62)];
        // Leaves out the first value of the enum and uses the rest only as marks: card i and the
        // gap of sentence i both get types[i], and that alone makes them fit. There must be at
        // least as many values left as there are words, or the next line fails with an index out
        // of range.
        var types = Enum.GetValues<Item.ItemType>()[1..];
        // An array, because the part, the homes and ThreeAtOnce all need the same cards and not
        // new ones.
        Item[] cards = [.. words.Select((word, i) => DragCard(word, 390, height).Add(new Item { itemType = types[i] }))];
        // The gap is where the dots are.
        Node[] Written(string sentence) => sentence.Split(" … ") is [var before, var after]
            ? [Text(before, 62, -580, 0, 560, 120, weight: 800), Text(after, 62, 440, 0, 600, 120, weight: 800)] : [Text(sentence, 62, -230, 0, 1330, 120, weight: 800)];
        // Ten cards share three places by i % 3, so cards 0, 3, 6 and 9 all have their home at
        // 755, 330. That works because ThreeAtOnce below is given three cards for each sentence.
        // The answers are the types of the first six cards, one for each sentence. The written and
        // the spoken replies come from the same list and keep its order.
        var part = new C7_L24_V6
        {
            introSectionCount = 4,
            isGlad = true,
            cards = cards,
            answerTypeList = [.. cards.Take(asked.Length).Select(c => c.itemType)],
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, places[i % 3].X, places[i % 3].Y))],
            r_strs = [.. asked.Select(a => a.Reply)],
            r_clips = Spoken(asked.Select(a => a.Reply)),
        };
        // For each sentence a group with the picture before, the picture after, which takes the
        // place of the first, and the paper with the gap. Written and the position of the gap must
        // agree. "Everybody … a friend." splits in two, and the gap goes between them at -60. "He
        // needs …" has no space after the dots, so it stays one text, from -895 to 435, and the
        // gap goes to 690, where it starts at 475. Dots at any other spot need a look at both.
        part.target_objs = [.. asked.Select((a, i) => Later(Group($"sentence {i + 1}", 0, 0, 0, 0,
            a.Now,
            Later("then", AsOne(new Instead { of = a.Now }, a.Then)),
            Panel("paper", -20, -290, 1860, 136, "#FFF6E0",
                [.. Written(a.Sentence), Gap("gap", width, height).At(a.Sentence.EndsWith('…') ? 690 : -60, 0).With(new Slot { acceptedItemType = types[i] })]))))];
        (string Line, Node Page)[] told =
        [
            ("The doctor is putting something cold on my tummy. Hee hee!",
                View(Place.Hospital, 1.6f, 300, 60, Friend(Doctor, -420, Pose.Point, 1.4f, -500).FacingRight(), Friend("fox", 330, Pose.Laugh, 1.6f, -500), Pic(Stethoscope, 240, -190, 360).Floating())),
            ("The baker is looking through a glass door. His cake is growing a hat.",
                View(Place.Kitchen, Mood.Evening, 1.5f, -300, 60,
                    Baking(330, 0, 840, Pic("🧁", 0, 0, 230).Grows(1.5f, .4f, 3)),
                    Friend(BakerHead, -480, Pose.Eyes, 1.15f, -400))),
            ("The farmer is pulling a car out of the mud.",
                View(Place.Farm, Mood.Rain, 1.3f, 0, 60,
                    Pool(560, -330, 800, "#A87B55", "#7A5436"),
                    AsOne(Pic("🚗", 560, -170, 520), Scenic.Stroke("M 0 0 Q 110 50 290 10", 16, "#5B4636").At(30, -180), Driven(-260, -70, 760)).Moves(-160, 0, .4f, 4))),
            ("The diver is coming out of the icy sea. Brrr!",
                View(Place.Sea, Mood.Snow, 1.4f, 0, 60, Diver(0, 1.2f), Pic("🧊", -560, -150, 430), Pic("🧊", 600, -170, 380))),
            ("The swimming teacher has wet hair all day.",
                View(Place.Beach, Mood.Evening, 1.5f, 200, 60,
                    Pool(230, -380, 900),
                    Friend("👩🏻‍🦱", 230, Pose.Shoulders, 1.3f, -390).Wears(Lessons.Clothes.Bathing),
                    Pic("💦", -60, 230, 280),
                    Friend("mouse", -520, Pose.Swim, 1.7f, -380))),
        ];
        // Five told lines, then the six sentences, the same order in which their pictures stand in
        // the scene.
        Tell(part, [.. told.Select(t => t.Line), .. asked.Select(a => a.Sentence)]);
        // The told pages come first and the game is the one section after them. In it the homes of
        // the cards come after the sentences, so that the cards lie over the paper when they are
        // dragged. Right is simply 0 to 5, because word and sentence have the same number; Others
        // names the two wrong cards by their position in words, and neither may be the number of
        // its own sentence.
        return On(Place.Farm,
            Scene(part, [.. told.Select(t => t.Page), Later(Group("excercise", 0, 0, 0, 0,
            [.. part.target_objs, AsOne(new ThreeAtOnce { Part = part, Right = [.. Enumerable.Range(0, asked.Length)], Others = [[1, 2], [2, 3], [3, 8], [4, 9], [8, 9], [6, 7]], Things = [.. cards.Select(c => c.Node)], Frames = part.itemTranforms, Places = places }), .. part.itemTranforms]))]));
    }

    /// <summary>What is in the oven is seen through its door.</summary>
    static Node Baking(float x, float y, float size, Node cake) => Group("stove", x, y, 0, 0,
        Pic(Oven, 0, 0, size), Group("window", 0, -.065f * size, .64f * size, .33f * size, new Mask { Radius = 16 }, Flat("fire", 0, 0, .7f * size, .4f * size, "#FFB545", 0), cake));

    /// <summary>
    /// The mask has to sit on his head at each size, so its height is worked out: 370 * size * .62
    /// + 60 gives about 301 for 1.05 and about 335 for 1.2. Its width grows with him, too, from
    /// 178.5 to 204. The snowflake stays at 260, 200. The hands have the colour of the suit, so no
    /// skin shows below the sleeves.
    /// </summary>
    static Node Diver(float x, float size) => Group("diver", x, 0, 0, 0,
        Friend("👨🏻‍🦱", 0, Pose.Shoulders, size * .9f).Dressed("#2B3450", "#2B3450", shoes: "#FFC93C", hands: "#2B3450").Feels(Feeling.Worried),
        Pic("🤿", 0, 370 * size * .62f + 60, 170 * size),
        Pic("❄️", 260, 200, 140));
}
