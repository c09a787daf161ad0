/*
 * Builds activities on what somebody is doing right now: a hunt for noises behind doors, a wall of
 * photos, and a house whose rooms can be looked into. V1 and V3 work alike: local arrays name the
 * doings, a part gets the answers, Tell gives it the lines, and the nodes are laid out on a stage.
 * The doing's name, such as "typing", joins part and picture, so it must be spelled alike in both.
 * Several arrays run side by side by index and must change together. Paint stands apart and
 * registers pictures when the module loads.
 */
namespace Kestova.Camps;

/// <summary>There are funny noises behind every door. Pip knows what everybody is doing, and she is wrong every time.</summary>
public sealed partial class C4_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What is he doing?", "🎨");

    /// <summary>
    /// Runs in step with Hosts, eight entries each. Indexes 0 to 2 name the same places that V1, V2
    /// and V3 put on their stages, so a change here needs one there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Hills,
        Place.Kitchen,
        Place.Theatre,
        Place.Hills,
        Place.LivingRoom,
        Place.Street,
    ];

    public override string[] Hosts => ["pip", "pip", "owl", "owl", "mouse", "owl", "pip", "pip"];

    /// <summary>
    /// V2 hands these words to PhotoWall beside five photo entries in the same order. A word added,
    /// dropped or moved here needs the same change there, or a photo shows the wrong doing.
    /// </summary>
    public override Word[] Words =>
    [
        new("writing", "writing", "Jun has a pencil. He is writing.", "Dear Grandpa … What is he doing?"),
        new("typing", "typing", "Tap, tap, tap! Mouse is typing.", "Her fingers are jumping up and down. What is she doing?"),
        new("laughing", "laughing", "Ha, ha, ha! Bear is laughing.", "Is he ill? No, he is reading a funny book!"),
        new("crying", "crying", "Rabbit has an onion. She is crying.", "It isn't a sad film. It's an onion!"),
        new("having a bath", "having a bath", "Fox is in the water. He is having a bath.", "I can only see his head. What is he doing?"),
    ];

    public override Phrase[] Phrases => [("What is he doing?", "❓"), "He is writing.", ("Is she sleeping?", "💤")];

    public override Phrase[] Tale => ["There are funny noises behind every door.", "Pip guesses what everybody is doing, and she is wrong every time."];

    public Node V1()
    {
        // Pip meets the doors in the sequence of found, but the questions follow order: typing is
        // met first and asked third. The doors are made from found, so a new name has to go into
        // both.
        string[] found = ["typing", "laughing", "having a bath", "singing"], order = ["singing", "having a bath", "typing", "laughing"];
        // The value is one less than the number of opening lines: eight lines here give 7, and two
        // lines in V3 give 1. Adding a line before the questions means raising it.
        var part = new C4_L17_V1 { introSectionCount = 7, answerList = order, rightAudio = "fx:right" };
        // The questions are made from order itself, so they can't get out of step with answerList.
        // The last arm takes whatever has no arm of its own: a new doing would be announced as "He
        // is laughing" until it gets one.
        Tell(part,
        [
            ("pip", "Tap, tap, tap! What is that? Is somebody dancing?"), ("mouse", "No, I'm not dancing. I am typing!"),
            ("pip", "Ha, ha, ha! Is somebody watching TV?"), ("bear", "No, I am laughing. My book is so funny!"),
            ("pip", "Splash! Splash! Is somebody washing the car?"), ("fox", "No, I am having a bath. Close the door, please!"),
            ("pip", "Wah, wah! Oh no! Somebody is crying!"), ("mei", "I'm not crying, Pip! I am singing!"),
            .. order.Select(what => ("pip",
                what switch
                {
                    "singing" => "She is singing. Tap her door!",
                    "having a bath" => "He is having a bath. Tap his door!",
                    "typing" => "She is typing. Where is she?",
                    _ => "He is laughing. Where is he?",
                })),
        ]);
        // Looked up for each of the five doors below, "sleeping" included. A door whose name has
        // no entry here throws while the scene is built.
        Dictionary<string, Sprite> signs = new() { ["typing"] = "⌨️", ["laughing"] = "😂", ["having a bath"] = "🫧", ["singing"] = "🎵", ["sleeping"] = "💤" };
        // Row i belongs to found[i], so the rows must keep that sequence. Rows may differ in
        // length, as the last one does.
        string[][] noises = [["Tap!", "Tap!", "Tap!"], ["Ha!", "Ha!", "Ha!"], ["💦", "💦", "💦"], ["Wah!", "Wah!"]];
        // Each name in found gives two pages, a guess and its answer, which makes eight for the
        // eight opening lines. For the doors to be tapped, Take(2), "sleeping" and Skip(2) give
        // typing, laughing, sleeping, having a bath, singing, so the extra door stands in the
        // middle.
        return On(Place.LivingRoom, Scene(part,
        [
            .. found.SelectMany((what, i) => new[]
            {
                Page(Place.LivingRoom,
                [
                    Hall(), Friend("pip", -1150, size: 1.3f).Walks(-430).Does(Pose.Listen, 2.2f),
                    Busy.Door(what, 330, Ground - 8, 780),
                    .. noises[i].Select((noise, n) => Noise(noise, 60 + n * 270, 220 - n % 2 * 150, .4f + n * .6f)),
                ]),
                Page(Place.LivingRoom,
                    Hall(), Friend("pip", -430, Pose.Think, 1.3f).Does(i == 3 ? Pose.Ears : Pose.Cheer, 1.6f),
                    Busy.Door(what, 330, Ground - 8, 780, .2f)),
            }),
            // The doors are closed again, also behind whoever has been found. Nobody asks who sleeps, so the last door isn't the only one.
            Later(Group("doors", 0, 0, World.Width, World.Height, [Hall(false), .. new[] { "⛵", "🎈", "🌈" }.Zip(SideBySide(3, 400), (picture, x) => AsOne(Box(x, 340, 270, 220, 14, "#C98E5C", "#A9744D"), Box(x, 340, 226, 176, 8, "#F4FBFF", "#CFEAFB"), Pic(picture, x, 340, 150))), .. found.Take(2).Append("sleeping").Concat(found.Skip(2)).Zip(SideBySide(5, 355).Select(x => x - 40), (what, x) => Playing(what, x, -85, 350, 530,
                AsOne(
                    Busy.Door(what, x, Ground - 8, 520),
                    Named("noise", Pic(signs[what], x, -205, 150).Trembles(.4f).Trembles(2))),
                Busy.Door(what, x, Ground - 8, 520, .1f)))])),
        ]));
    }

    /// <summary>
    /// Length counts UTF-16 units: "💦" has 2 and is drawn as a figure, while "Ha!" has 3 and is set
    /// as text. A longer emoji sequence would wrongly count as text. Everything but the splash
    /// sounds like a tap.
    /// </summary>
    static Node Noise(string what, float x, float y, float at) =>
        (what.Length > 2 ? Group("noise",
            x, y, 260, 130,
            Text(what, 92, 0, 0, 260, weight: 800)) : Figure(what, x, y, 170)).Comes(at).Turns(10, at, .2f).Turns(-8, at + .25f, .2f).Sounds(what == "💦" ? "fx:splash" : "fx:tap", at);

    // A room to be tapped. Whoever is in it stays busy.
    static Node Open(string what, float x, float y, float width, float height, params IEnumerable<Node> furniture)
    {
        var room = Busy.Room(what, 0, 0, width, height).With(AsOne(furniture).Sized(1.25f));
        // He leans back, so that his letter can be read.
        if (what is "writing")
        {
            // Both nodes are reached by the names they have in the room that Busy.Room builds, so
            // a new name there must be followed here.
            room["inside"]["jun"].Position += new System.Numerics.Vector2(38, 0);
            room["inside"]["sheet"].Position += new System.Numerics.Vector2(-14, 34);
        }
        // The tap belongs to the group around the room, since V3 puts the identifier and the
        // callback on that one.
        room.Touchable = false;
        // V3 finds the star by the name "right". In a room of 530 by 392 it sits at 215, -146, in
        // the lower right corner.
        return Group(what,
            x, y, width, height, new Shape { Color = Color.White, Radius = 30, Shadow = 10 }, room,
            // A star that stays would tell in the end who hasn't been found.
            Later("right", Pic("⭐", width / 2 - 50, 50 - height / 2, 90).Leaves(2)),
            WrongSign(200));
    }

    /// <summary>
    /// Each entry holds a photo, a line that carries the joke on, and a second photo for that line.
    /// Kitchen and bathroom leave out their own table or bath because the scene brings an onion or
    /// a tub of its own. The rows of Jun's long letter shrink by 40 while their middle moves 20 to
    /// the left: 430 - 200, 410 - 180 and 390 - 160 all give 230, so the left margin stays straight
    /// and only the right one is ragged.
    /// </summary>
    public Node V2() => PhotoWall("pip", Place.LivingRoom, Words,
        (View(Place.Bedroom, 1.6f, 260, 40, Friend("jun", -40, Pose.Write, 1.5f, -480), Table(560, -440, 400, 210), Pic("✉️", 560, -130, 270).Comes(.8f)),
            "He's still writing. The letter is longer than Jun!", View(Place.Bedroom, Mood.Night, 1.6f, 260, 40,
                Friend("jun", -360, Pose.Write, 1.35f, -460), Box(430, -20, 520, 1300, 12, "#FFFDF4", "#E4DCC8"),
                AsOne(Enumerable.Range(0, 11).Select(i => Box(430 - i % 3 * 20, 470 - i * 90, 400 - i % 3 * 40, 16, 8, "#8FA3C8"))))),
        (View(Place.Library, 1.5f, 0, 40, Friend("mouse", -60, Pose.Type, 2, -460), Letter("A", -560, 200, .4f), Letter("B", 400, 330, .8f), Letter("C", 640, 120, 1.2f)),
            "Tap, tap, tap! Now she's typing with her feet!", View(Place.Library, 1.5f, 0, 40,
                Pic("⌨️", 0, -260, 1200), Friend("mouse", 0, Pose.Dance, 1.2f, -200).Meant().Bobs(230, 0, .3f, .5f).Bobs(-230, 0, 1.3f, .5f), Letter("H", -560, 230, .4f), Letter("I", 560, 260, .8f))),
        (View(Place.LivingRoom, 1.4f, -200, 40, Friend("bear", -120, Pose.Laugh, 1.35f, -430), Pic("📖", 480, -300, 330), Letter("Ha, ha!", 500, 170, .5f)),
            "Ha, ha, ha! Now we're all laughing!", View(Place.LivingRoom, Mood.Evening, 1.4f, -200, 40,
                Friend("panda", -560, Pose.Laugh, 1.15f, -430), Friend("bear", 0, Pose.Laugh, 1.3f, -430), Friend("mouse", 560, Pose.Laugh, 1.2f, -430))),
        (View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.4f, 200, 40, Friend("rabbit", -230, Pose.Cry, 1.3f, -430), Onion(400, 1)),
            "Now they're all crying. It's a big onion!", View(new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Table }, 1.4f, 200, 40,
                Friend("bear", -620, Pose.Cry, 1.1f, -430), Friend("rabbit", -230, Pose.Cry, 1.1f, -430), Friend("fox", 700, Pose.Cry, 1.1f, -430), Onion(270, 1))),
        (View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.4f, -100, 40, Bathing(0, -100, 1.9f), Pic("🫧", 520, 200, 300).Comes(.5f)),
            "The elephant is having a bath, too. Where's Fox?", View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.4f, -100, 40,
                Friend("🐘", 0, Pose.Cheer, 1.3f, -300).Floating(), Pic("🛁", 0, -260, 1100),
                Friend("fox", -760, Pose.Shoulders, .95f, -430).Wears(Clothes.Bathing).FacingRight(), Pic("💦", 560, 260, 330).Comes(.4f))));

    // A house without a wall: everybody can be seen.
    public Node V3()
    {
        (string What, string Told, string Asked, string Yes)[] rooms =
        [
            ("crying", "Oh no! Rabbit is crying! It's only the onion.", "Who is crying?", "Yes! She is crying, but she isn't sad."),
            ("cooking", "Dad is in the kitchen. He is cooking.", "Who is cooking?", "Yes! He is cooking. There are eggs for everybody!"),
            ("writing", "", "Who is writing?", "Yes! He is writing. A, B, C!"),
            ("sleeping", "", "Shh! Who is sleeping?", "Yes! She is sleeping. Good night, Grandma!"),
            ("typing", "", "Who is typing?", "Yes! She is typing. Tap, tap, tap!"),
            ("having a bath", "", "Who is having a bath?", "Yes! He is having a bath. Bye, Fox!"),
        ];
        // Row i furnishes rooms[i]. A room without extras still needs its empty row, as writing
        // has, or the later rows would slip into the wrong rooms.
        Node[][] furniture =
        [
            [Pic("🧅", -146, -88, 84), Pic("🧅", -90, -96, 84), Pic("tissue", 140, -88, 100)],
            [Pic("🥚", 108, -92, 76), Pic("🥚", 152, -98, 76)],
            [],
            [Pic("lamp", -152, -62, 130)],
            [Pic("🪴", 146, -58, 140), Pic("🖼️", -140, 60, 90)],
            [Pic("rubber-duck", -152, -92, 90)],
        ];
        // Indexes into rooms, in the sequence of the questions: typing, writing, crying, having a
        // bath, sleeping, cooking. Answers, questions and praise are all drawn through it, so
        // reordering the questions means changing only this line.
        int[] order = [4, 2, 0, 5, 3, 1];
        var part = new C4_L17_V3 { introSectionCount = 1, answerList = [.. order.Select(i => rooms[i].What)], rightAudio = "fx:right" };
        Tell(part, [.. rooms.Take(2).Select(r => r.Told), .. order.Select(i => rooms[i].Asked)]);
        // Must be set before the clips, which are spoken from this very list and so match it entry
        // by entry.
        part.r_str_List = [.. order.Select(i => rooms[i].Yes)];
        part.r_clip_List = [.. Spoken(part.r_str_List)];
        // Three rooms to a row: i = 4 gives x = -550 + 550 = 0 and y = 251 - 412 = -161. Steps of
        // 550 and 412 leave 20 between rooms of 530 by 392.
        var nodes = rooms.Select((r, i) =>
        {
            // The pronoun has to be known before the sentence can be put together, so no starts
            // empty. With "she", typing becomes "No, she isn't. She is typing."; any answer but
            // "he" leads to "She".
            var (he, no) = (Busy.Is(r.What), "");
            no = $"No, {he} isn't. {(he == "he" ? "He" : "She")} is {r.What}.";
            return Open(r.What, -550 + i % 3 * 550, 251 - i / 3 * 412, 530, 392, furniture[i]).Add(new CardIdentifier
            {
                _identifier = r.What,
                _wrongdescription = no,
                _wrongaudio = Spoken(no),
            }).Node.Calls(part.buttonCallBack);
        }).ToArray();
        // Index 0 is the crying room by its place in rooms, not in order. It is the one the first
        // told line is about, so its star is there from the start.
        nodes[0]["right"].Show();
        part.lens = Lens.Of(2.3f);
        // The lens in the scene must be the same node the part holds, so it is made once and
        // passed to both.
        return On(Place.Hills, Scene(part, Pic("house front", 0, 157, 1875), Group("rooms", 0, 0, World.Width, World.Height, nodes), part.lens));
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the pictures are
    /// registered by name before a lesson asks for them. It must stay static, without parameters
    /// and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each turn of the loop has its own word, so each drawing keeps the right one. The screen
        // of 450 by 310 on a frame of 500 by 360 leaves a rim of 25 all round.
        foreach (var word in new[] { "cake", "cheese" })
            Sprite.Paint($"{word} on the screen", 512, () => Group("", 0, 0, 512, 512,
                Flat("foot", 0, -180, 90, 120, "#8C9AB3", 10),
                Flat("stand", 0, -236, 240, 30, "#7C8DAE", 15),
                Flat("frame", 0, 40, 500, 360, "#43557A", 36),
                Flat("screen", 0, 40, 450, 310, "#E8F6FF", 18),
                word == "cake"
                    ? Group("lines", 0, 40, 450, 300, Enumerable.Range(0, 3).Select(i => Text("cake cake", 84, 0, 88 - i * 88, 420, weight: 800)))
                    : Text("CHEESE", 116, 0, 40, 430, color: "#F2942E", weight: 800)));
        // Six rows, 80 apart, run from 200 down to -200, which keeps them on a sheet 508 high.
        Sprite.Paint("long letter", 512, () => Group("", 0, 0, 512, 512,
            [
                Flat("sheet", 0, 0, 230, 508, "#FFFBF0", 14),
                .. Enumerable.Range(0, 6).Select(i => Text("cake", 76, 0, 200 - i * 80, 210, weight: 800)),
            ]));
    }
}
