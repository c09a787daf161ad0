/*
 * Builds the eight scenes, V1 to V8, of a lesson in which people are busy behind doors and in
 * rooms and the child works out what they are doing. A scene method typically lays out a table of
 * lines and answers, turns it into nodes, and passes both to a helper such as Tell, YesOrNo or
 * FindSeveral, with a script object like C4_L17_V3 that runs the scene. Lines, answers and
 * pictures are matched by list position or by the activity's string, such as "having a bath", so
 * they have to change together. Paint registers the sprites that V4 names in its stage directions.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>There are funny noises behind every door. Pip knows what everybody is doing, and she is wrong every time.</summary>
public sealed class C4_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What is he doing?", "🎨");

    /// <summary>
    /// Eight entries for the eight scene methods, in the order V1 to V8: the first is the living
    /// room that V1 builds on, the third the hills of V3, the fifth the theatre of V5. Hosts also
    /// has eight, so adding or moving a scene touches both arrays.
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

    public override string[] Hosts => ["pip", "pip", "fox", "owl", "mouse", "owl", "pip", "pip"];

    /// <summary>
    /// Shared by V2, V5, V6 and V8. "singing" is not among these five, which is why V5 and V8 add
    /// its card themselves. V6 is laid out for exactly five rooms, so a sixth word would need new
    /// measures there.
    /// </summary>
    static readonly Word[] words =
    [
        new("writing", "writing", "Jun has a pencil. He is writing.", "Dear Grandpa … What is he doing?"),
        new("typing", "typing", "Tap, tap, tap! Mouse is typing.", "Her fingers jump up and down. What is she doing?"),
        new("laughing", "laughing", "Ha, ha, ha! Bear is laughing.", "Is he ill? No, he is reading a funny book!"),
        new("crying", "crying", "Rabbit has an onion. She is crying.", "It isn't a sad film. It's an onion!"),
        new("having a bath", "having a bath", "Fox is in the water. He is having a bath.", "Only his head looks out. What is he doing?"),
    ];

    public Node V1()
    {
        // The same four activities in two orders: `found` is the order in which the doors open
        // during the story, `order` the one in which they are asked for afterwards. An entry of
        // `order` that is missing from `found` would have no room to tap.
        string[] found = ["typing", "laughing", "having a bath", "singing"], order = ["singing", "having a bath", "typing", "laughing"];
        // Eight lines come before the first question, and the count is one less, as in V3, where
        // two told lines give 1. Adding a pair of lines for another door means raising it by two.
        var part = new C4_L17_V1 { introSectionCount = 7, answerList = order, rightAudio = "fx:right" };
        // The first eight lines go in pairs, one pair for each door in `found`: Pip's guess at the
        // closed door, then the true answer. The four questions follow in `order`; "laughing" has
        // no case of its own and takes the last arm.
        Tell(part,
        [
            ("pip", "Tap, tap, tap! What is that? Is somebody dancing?"), ("mouse", "No, I'm not dancing. I am typing!"),
            ("pip", "Ha, ha, ha! Is somebody watching TV?"), ("bear", "No, I am laughing. My book is so funny!"),
            ("pip", "Splash! Splash! Is somebody washing the car?"), ("fox", "No, I am having a bath. Close the door, please!"),
            ("pip", "Wah, wah! Oh no! Somebody is crying!"), ("mei", "I'm not crying, Pip! I am singing!"),
            .. order.Select(what => ("pip",
                what switch
                {
                    "singing" => "She is singing. Tap her!",
                    "having a bath" => "He is having a bath. Tap him!",
                    "typing" => "She is typing. Where is she?",
                    _ => "He is laughing. Where is he?",
                })),
        ]);
        // Read by the index of `found`, so the rows must keep its order; the last one, with two
        // noises, belongs to "singing".
        string[][] noises = [["Tap!", "Tap!", "Tap!"], ["Ha!", "Ha!", "Ha!"], ["💦", "💦", "💦"], ["Wah!", "Wah!"]];
        // Each door yields two pages, closed with its noises and then open, so four doors give
        // eight pages for the eight lines told. The noises hop: for n = 0, 1, 2 they stand at x
        // 60, 330, 600 and y 220, 70, 220, and come at .4, 1 and 1.6. Index 3 is the singer, the
        // one door where Pip holds her ears instead of cheering.
        return On(Place.LivingRoom, Scene(part,
        [
            .. found.SelectMany((what, i) => new[]
            {
                Page(Place.LivingRoom,
                [
                    Friend("pip", -1150).Walks(-430).Does(Pose.Think, 2.2f),
                    Busy.Door(what, 330, Ground - 8, 780),
                    .. noises[i].Select((noise, n) => Noise(noise, 60 + n * 270, 220 - n % 2 * 150, .4f + n * .6f)),
                ]),
                Page(Place.LivingRoom,
                    Friend("pip", -430, Pose.Think).Does(i == 3 ? Pose.Ears : Pose.Cheer, 1.6f),
                    Busy.Door(what, 330, Ground - 8, 780, .2f)),
            }),
            Later(Group("doors", 0, 0, World.Width, World.Height, found.Zip(SideBySide(4, 440), (what, x) => Open(what, x, 50, 400, 600)))),
        ]));
    }

    /// <summary>
    /// The length decides between word and picture: "Ha!" has three chars and becomes text, while
    /// "💦" is one sign made of two chars and becomes a figure. A word of two letters would
    /// therefore be taken for a picture.
    /// </summary>
    static Node Noise(string what, float x, float y, float at) =>
        (what.Length > 2 ? Group("noise",
            x, y, 260, 130,
            Text(what, 92, 0, 0, 260, weight: 800)) : Figure(what, x, y, 170)).Comes(at).Turns(10, at, .2f).Turns(-8, at + .25f, .2f).Sounds(what == "💦" ? "fx:splash" : "fx:tap", at);

    // A room to be tapped. Whoever is in it stays busy.
    static Node Open(string what, float x, float y, float width, float height, params IEnumerable<Node> furniture)
    {
        // Touch is switched off on the room itself, and the group around it carries the name
        // `what`, the same string that V1 and V3 put in answerList.
        var room = Busy.Room(what, 0, 0, width, height).With(furniture);
        room.Touchable = false;
        return Group(what,
            x, y, width, height, new Shape { Color = Color.White, Radius = 30, Shadow = 10 }, room,
            RightMark(width, height),
            WrongSign(200));
    }

    public Node V2() => TellAndAsk(words, Telling.Book);

    // A house without a wall: everybody can be seen.
    public Node V3()
    {
        (string What, string Told, string Asked, string Yes)[] rooms =
        [
            ("crying", "Oh no! Rabbit is crying! It's only the onion.", "Who is crying?", "Yes! She is crying, but she isn't sad."),
            ("cooking", "Dad is in the kitchen. He is cooking.", "Who is cooking?", "Yes! He is cooking. There are eggs for everybody!"),
            ("writing", "", "Who is writing?", "Yes! He is writing. It's a letter to Grandpa."),
            ("sleeping", "", "Shh! Who is sleeping?", "Yes! She is sleeping. Good night, Grandma!"),
            ("typing", "", "Who is typing?", "Yes! She is typing. Tap, tap, tap!"),
            ("having a bath", "", "Who is having a bath?", "Yes! He is having a bath. Bye, Fox!"),
        ];
        // Row i furnishes rooms[i], with positions measured from the middle of that room. An empty
        // row has to stay for "writing", or the later rooms would get the wrong things and the
        // last index would fail.
        Node[][] furniture =
        [
            [Pic("🧅", -146, -88, 84), Pic("🧅", -90, -96, 84), Pic("tissue", 140, -88, 100)],
            [Pic("oven", 128, -44, 176), Pic("🥚", -150, -92, 70), Pic("🥚", -110, -98, 70)],
            [],
            [Pic("lamp", -152, -62, 130)],
            [Pic("🪴", 146, -58, 140), Pic("🖼️", -140, 60, 90)],
            [Pic("rubber-duck", -152, -92, 90)],
        ];
        // Indexes into `rooms`, each used once: typing, writing, crying, having a bath, sleeping,
        // cooking. Answers, questions and replies are all drawn through this array, which keeps
        // them in step.
        int[] order = [4, 2, 0, 5, 3, 1];
        // Two lines are told first, and the script computes its index as sectionNo -
        // introSectionCount - 1. With a count of 1, section 2 gives 2 - 1 - 1 = 0, the first
        // question.
        var part = new C4_L17_V3 { introSectionCount = 1, answerList = [.. order.Select(i => rooms[i].What)], rightAudio = "fx:right" };
        // Only the first two rooms have a Told line, so they must stay at the head of `rooms`.
        Tell(part, [.. rooms.Take(2).Select(r => r.Told), .. order.Select(i => rooms[i].Asked)]);
        // In the order of the questions, not of the rooms, because the script picks a reply by the
        // number of the question. Lacks reports a list shorter than answerList.
        part.r_str_List = [.. order.Select(i => rooms[i].Yes)];
        part.r_clip_List = [.. Spoken(part.r_str_List)];
        // The nodes keep the order of `rooms`, since their place in the house and their furniture
        // depend on i.
        var nodes = rooms.Select((r, i) =>
        {
            // `no` is only declared here; its text needs `he`, which has no value until this line
            // is done.
            var (he, no) = (Busy.Is(r.What), "");
            // For "cooking" with "he" this gives "No, he isn't. He is cooking." A pronoun other
            // than "he" starts the second sentence with "She".
            no = $"No, {he} isn't. {(he == "he" ? "He" : "She")} is {r.What}.";
            // Three rooms to a floor: i % 3 gives x -440, 0 or 440, and i / 3 gives y 165 or -165,
            // so room 4 stands at 0, -165. At 424 by 314 the rooms leave gaps of 16 both ways.
            // ClickWrong prefers the words on the card to w_str_List, so that list can stay empty.
            return Open(r.What, -440 + i % 3 * 440, 165 - i / 3 * 330, 424, 314, furniture[i]).Add(new CardIdentifier
            {
                _identifier = r.What,
                _wrongdescription = no,
                _wrongaudio = Spoken(no),
            }).Node.Calls(part.buttonCallBack);
        }).ToArray();
        nodes[0]["right"].Show();
        // The script looks up the child "rooms" by name and makes it untouchable while a reply is
        // spoken; under another name it would fall back to the whole node. The roof is 1480 wide
        // on walls of 1370, so it reaches 55 past each side.
        return On(Place.Hills, Scene(part, Flat("chimney", 420, 430, 90, 170, "#B5563F", 14), new Node("roof")
        {
            Position = new(0, 418),
            Size = new(1480, 170),
            With = { new Form("M0 100 L110 0 H760 L870 100 Z", "#E8705A") { Bottom = "#C9523F" } },
        },
            Flat("walls", 0, 0, 1370, 690, "#FFF3DC", 30), Group("rooms", 0, 0, World.Width, World.Height, nodes)));
    }

    // Fox types with his nose, until Mouse does it with her feet.
    public Node V4() => Dialogue(
        ("mum listens at -780", "Tap, tap, tap! Owl, what is Fox doing?",
            "cake on the screen at 400 10 size 1.25, ⌨️ at 185 -108 size .5, " +
            "owl at -400, fox bows happy right at 20, bear sitontheground at 740 happy, mouse at 1250 -105 goes"),
        ("owl at -230", "He is typing. It's a letter to the baker.", "fox bows happy right, bear happy"),
        ("mum points", "And what is Bear doing on the floor?", "fox bows happy right, bear happy, ha ha at 730 190 size 1.1"),
        ("owl laughs", "He is laughing. Look at Fox's nose!", "fox bows happy right, bear happy, ha ha up 40"),
        ("mum surprised", "It says: cake, cake, cake, cake!", "long letter at -560 -60 size 1.5, fox proud right, ha ha goes, bear stand claps"),
        ("owl surprised", "Oh! Is Mouse crying?", "long letter goes, mouse comes cries at 610 -105, bear at 810 surprised"),
        ("mum kneels at -560", "What's wrong, Mouse?", "mouse cries, fox surprised right"),
        ("mouse angry jumps at 215 -125", "He isn't writing cheese!",
            "cake on the screen becomes cheese on the screen, cake on the screen at 440 10, fox surprised falls, owl laughs"))
        .Behind(Table(360, Ground, 640, 235));

    public Node V5()
    {
        const string line = "Look at them! What are they all doing?";
        // Six cards, the five shared words and "singing", then six questions that use each card
        // once. The second string of a question has to equal a card's text.
        return StagedIn(Staging.Theatre, () => FindSeveral(new C4_L17_V5 { initStr = line, initAudio = Spoken(line) },
        [
            .. words.Select(w => (w.Text, w.Picture)),
            ("singing", "singing"),
        ],
            ("Splash! He is having a bath.", "having a bath"),
            ("La, la, la! She is singing.", "singing"),
            ("He is writing a long letter.", "writing"),
            ("She is typing with two fingers.", "typing"),
            ("Ha, ha! He is laughing.", "laughing"),
            ("Poor Rabbit! She is crying.", "crying")));
    }

    // Each of them moves into a room.
    public Node V6()
    {
        // Constants, so that the static function Room below can use them without capturing
        // anything.
        const float wide = 284, middle = -178;
        var said = words.Saying(
            ("typing", "Mouse is typing a word as long as her tail."),
            ("having a bath", "Fox is having a bath with ten ducks."),
            ("laughing", "Bear is laughing at his own joke."),
            ("writing", "Jun is writing his name on the wall. Oh no!"),
            ("crying", "Rabbit is crying, but the onion isn't."));
        // The 190 moves rooms, frame and roof alike and must change in all three. The frame is 5 *
        // 284 = 1420 wide and the roof 1510.
        return ReadTheCard([.. said.Zip(SideBySide(5, wide), (word, x) => (word, Room(word.Text, 190 + x)))],
            OpenHouse.Rooms(5, 1, 190, middle, 5 * wide, 316),
            OpenHouse.Roof(190, 26, 5 * wide + 90, 110));

        static Node Room(string what, float x)
        {
            // A room is 24 narrower than its share, 260 of 284. The condition in the loop below
            // looks only at `what`, so either every label in the room is hidden or none; ToArray
            // ends the search before the hiding starts.
            var room = Busy.Room(what, x, middle + 4, wide - 24, 292);
            // Letters in the air would be cut by the card that turns over.
            foreach (var letter in room.AllBelow<Label>().Where(_ => what == "laughing").ToArray()) letter.Node.Hide();
            // The spoken line says ten ducks, so the count here belongs to it.
            if (what == "having a bath") room.Add(Group("ten ducks", 0, -112, 0, 0, InRows(10, 5, 50, 44).Select(at => Pic("rubber-duck", at.X, at.Y, 60))));
            return room;
        }
    }

    // What comes out under the door tells who is behind it.
    public Node V7()
    {
        (string What, Sprite Sign, string Line, bool IsTrue, string Truth)[] doors =
        [
            ("sleeping", "💤", "It's very quiet. Is she sleeping?", true, "She is sleeping."),
            ("singing", "🎵\uFE0F", "I can hear music! Is she crying?", false, "She is singing."),
            ("having a bath", "🫧", "There is water on the floor! Is he having a bath?", true, "He is having a bath."),
            ("cooking", "🍳", "That smells so good! Is he writing?", false, "He is cooking."),
            ("typing", "⌨️", "Tap, tap, tap! Is she typing?", true, "She is typing."),
            ("crying", "💧", "I can see tears! Is she laughing?", false, "She is crying. It's the onion!"),
        ];
        var part = new C4_L17_V7();
        var scene = YesOrNo(part, [], [.. doors.Select(d => (d.Sign, d.Line, d.IsTrue, d.Truth))]);
        part.isRepeatQuestion = false;
        // The doors stand in the room.
        scene["Common"]["board"].Hide();
        // Pairs pictures and doors by position, which works because YesOrNo was given its
        // statements from the same array in the same order.
        foreach (var (picture, (what, sign, _, _, _)) in part.questionTransList.Zip(doors))
        {
            // The old children must go first: the script shows the truth as the picture's second
            // child, so "closed" has to become the first and "open" the second.
            picture.DestroyChildren();
            // Colour and shadow are cleared so that no card is seen around the door.
            picture.Get<Shape>()!.Color = Color.Clear;
            picture.Get<Shape>()!.Shadow = 0;
            // The three signs hop, at y -190, -100 and -190, and come at .3, .8 and 1.3.
            picture.Add(Group("closed", 0, 0, 0, 0,
            [
                Busy.Door(what, 0, -290, 660),
                .. SideBySide(3, 190).Select((x, i) => Figure(sign, x, i % 2 * 90 - 190, 150).Comes(.3f + i * .5f)),
            ]));
            picture.Add(Later(Group("open", 0, 0, 0, 0, Busy.Door(what, 0, -290, 660, .1f))));
        }
        return scene;
    }

    public Node V8()
    {
        (string Line, string Answer, string Reply)[] questions =
        [
            ("A, B, C! Her fingers are dancing.", "typing", "She is typing."),
            ("He is wet, but it isn't raining.", "having a bath", "He is having a bath."),
            ("Take the onion away from her!", "crying", "She is crying."),
            ("His tummy goes up and down. Ho, ho!", "laughing", "He is laughing."),
            ("His pencil is very busy.", "writing", "He is writing."),
            ("All the birds are listening to her.", "singing", "She is singing."),
            ("Is Mouse playing the piano?", "typing", "No! She is typing a long story."),
            ("A bath in a bus? What is he doing?", "having a bath", "He is having a bath. Close the window!"),
            ("What is Jun doing? The paper is nearly full.", "writing", "He is writing a very long letter."),
            ("Is Bear crying? Look again!", "laughing", "No, he isn't. He is laughing, and so are we!"),
        ];
        // Replies, clips and points all follow the order of `questions`, because the script reads
        // each of them by questionNum.
        var part = new C4_L17_V8 { r_answer_Str = [.. questions.Select(q => q.Reply)] };
        part.r_answer_Clip = Spoken(part.r_answer_Str);
        // Ten points 96 apart take up 960 of the row's 1000. Each needs its child "right", the
        // star that MarkPoint looks up; Lacks checks for it.
        part.points = [.. SideBySide(questions.Length, 96).Select((x, i) => Pill($"{i + 1}",
            -75 + x, 456, 50, 50,
            Color.White.Fade(.8f),
            Later("right", Pic("⭐", 0, 4, 84))))];
        var scene = StagedIn(Staging.Bus,
            () => FindSeveral(part, [.. words.Select(w => (w.Text, w.Picture)), ("singing", "singing")],
            [
                .. questions.Select(q => (q.Line, q.Answer)),
            ]));
        // The row comes before the points so that they lie on it. These are the same nodes the
        // script holds, so a star it shows appears here.
        scene.Add(Group("points", 0, 0, 0, 0, [Pill("row", -75, 456, 1000, 80, Color.Blue.Fade(.75f)), .. part.points]));
        return Closing(scene, Grows.House).Ends("pip", "Is somebody sleeping? No! Everybody is clapping!");
    }

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls Paint by itself before other code of this module is used, so the names are
    /// registered before a scene asks for them. That requires a static method without parameters
    /// that the module can reach.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // Gives "cake on the screen" and "cheese on the screen", names that must match the users'
        // letter for letter. The parts go from back to front, foot to screen. The cake text has
        // three lines, at 88, 0 and -88.
        foreach (var word in new[] { "cake", "cheese" })
            Sprite.Paint($"{word} on the screen", 512, () => Group("", 0, 0, 512, 512,
                Flat("foot", 0, -180, 90, 120, "#8C9AB3", 10),
                Flat("stand", 0, -236, 240, 30, "#7C8DAE", 15),
                Flat("frame", 0, 40, 500, 360, "#43557A", 36),
                Flat("screen", 0, 40, 450, 310, "#E8F6FF", 18),
                word == "cake"
                    ? Group("lines", 0, 40, 450, 300, Enumerable.Range(0, 3).Select(i => Text("cake cake", 84, 0, 88 - i * 88, 420, weight: 800)))
                    : Text("CHEESE", 116, 0, 40, 430, color: "#F2942E", weight: 800)));
        Sprite.Paint("ha ha", 512, () => Group("", 0, 0, 512, 512, Text("Ha, ha!", 130, 0, 0, 500, color: Color.Orange, weight: 800)));
        // Six lines at y 200 down to -200 in steps of 80 fit on a sheet 508 high.
        Sprite.Paint("long letter", 512, () => Group("", 0, 0, 512, 512,
            [
                Flat("sheet", 0, 0, 230, 508, "#FFFBF0", 14),
                .. Enumerable.Range(0, 6).Select(i => Text("cake", 76, 0, 200 - i * 80, 210, weight: 800)),
            ]));
    }
}
