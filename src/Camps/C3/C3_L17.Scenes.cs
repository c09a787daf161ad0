/*
 * Builds the eight rounds of a lesson about mending a bike, V1 to V8, each of which returns its
 * finished scene. Bike is drawn from named parts, and Bike.Parts gives the place and size of a
 * part as shares of the bike's size; V3 and V8 turn these into scene coordinates, so that slots
 * and flying parts meet the drawn bike. Answers are texts made of list positions or names, which
 * ties the order and spelling of the lists to the questions. V3 and V4 create their part first,
 * fill its lists and then lay the same nodes into the scene.
 */
namespace Kestova.Camps;

/// <summary>Pip mends Fox's bike, and one wheel is left.</summary>
public sealed class C3_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fix the bike!", "🔧");

    /// <summary>
    /// One place for each round, at its number less one: the park at index 2 belongs to V3, the
    /// garden at 6 to V7. Hosts is counted in the same way. Several rounds name their place again
    /// themselves, so change both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Park,
        Place.LivingRoom,
        Place.Playground,
        Place.Laboratory,
        Place.Garden,
        Place.Street,
    ];

    public override string[] Hosts => ["pip", "bear", "fox", "pip", "panda", "rabbit", "mouse", "fox"];

    /// <summary>
    /// The screw appears 260 above its place at the time given and takes .6 to fall. The one at
    /// -350 with 1.2 starts at -90 and lies still at 1.8.
    /// </summary>
    static Node Nuts(float x, float y, float at = 0) => Pic("🔩", x, y + 260, 80).Comes(at).Moves(x, y, at, .6f);

    /// <summary>
    /// Each page pairs its spoken lines with a picture, and the times within a page hang together.
    /// On the first one the ride lasts until 3, the bike tips with its sound at 3.1 and the crash
    /// shows at 3.2, so a longer ride moves them all. From the fourth page on the bike is built
    /// without "wheel", the one at the front: that is the wheel Pip finds left over, and adding it
    /// would spoil the story.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "Ring, ring! Here I come!"), ("fox scared", "Oh no! Crash!")],
            Page(Place.Street,
                Friend("pip", 650, Pose.Wave).Feels(Feeling.Surprised, 3.1f),
                Bike.Ridden("fox", -1300, -120, 620).Moves(-60, -120, 0, 3).Turns(-14, 3.1f, .3f).Sounds("fx:bounce", 3.1f),
                Pic("🪨", 230, -310, 150),
                Big("💥", 250, -40, 300).Comes(3.2f).Leaves(4.4f))),
        ([("fox sad", "My bike is broken! The wheel is broken, too."), ("pip", "I can fix it! I have my tools.")],
            Page(Place.Street,
                Friend("fox", -680, Pose.SitOnTheGround),
                Bike.Built(0, -110, 620, "back wheel", "seat", "basket"),
                Figure("broken wheel", 330, -250, 210),
                Friend("pip", 1250, holds: "🧰").Walks(680, 2.6f))),
        ([("pip", "One screw, two screws, three screws …"), ("fox surprised", "Oh! Now there is no bike!")],
            Page(Place.Street,
                Friend("pip", -560, holds: "🔧"),
                Figure("bike frame", 60, -140, 470).Turns(-80, .5f, 1.5f),
                Figure("bike wheel", 470, -230, 220),
                Figure("bike seat", -180, -300, 130),
                Pic("🔔", 300, -320, 90),
                Nuts(-330, -320, .4f),
                Nuts(-40, -350, 1.2f),
                Nuts(210, -350, 2),
                Friend("fox", 780, Pose.Stand).Does(Pose.Head, 3))),
        ([("pip", "The seat goes here, and the wheel goes there."), ("pip proud", "And now a little oil. Ready!")],
            Page(Place.Street,
                Friend("pip", -620, holds: "🛢️").Does(Pose.Cheer, 5.4f),
                Bike.Built(40, -110, 620, "back wheel", "seat", "bell", "basket").Turns(4, .4f, .3f).Turns(-4, .8f, .3f).Turns(0, 1.2f, .3f),
                Big("✨", 60, 120, 300).Comes(4),
                Friend("fox", 720, Pose.Clap))),
        ([("fox happy", "Thank you, Pip! It works!"), ("pip surprised", "But look! Here is a wheel!")],
            Page(Place.Street,
                Friend("pip", -640, Pose.Think).Gets("bike wheel", 2.6f),
                Bike.Ridden("fox", 60, -120, 620, "back wheel", "seat", "bell", "basket"),
                Big("❓", -420, 270, 170).Comes(2.6f))),
        ([("fox proud", "Look, Pip! I can ride on one wheel!"), ("pip surprised", "Wow! Can you stop, too?")],
            Page(Place.Street,
                Friend("pip", -720, holds: "bike wheel"),
                Ride(-420, -90).Moves(420, -90, .2f, 3).Moves(-120, -90, 3.4f, 2.4f).Moves(1400, -90, 6, 2.4f))));

    // On the back wheel alone.
    static Node Ride(float x, float y)
    {
        var ride = Bike.Ridden("fox", x, y, 560, "back wheel", "seat", "bell", "basket");
        // A positive angle lifts the front, as the crash in V1 tips it down with -14. It is set
        // before the node is returned, so the moves chained on by V1 keep the tilt.
        ride.Angle = 32;
        return ride;
    }

    // Everything lies round the bike. Bear takes it into his hand, and with the oil he makes the bike silent.
    public Node V2()
    {
        // Makes the thing twice, once lying and once flying to Bear's hand, 140 to the left of
        // where he stops. Its middle is .4 of its size above the ground, so big and small things
        // both seem to stand on it: the screw of 130 sits 52 higher than Ground, and with Bear at
        // -250 it flies to -390.
        static (string, float, Node, Node) Lies(string line, float bear, Sprite thing, float x, float size) =>
            (line, bear, Pic(thing, x, Ground + size * .4f, size), Pic(thing, x, Ground + size * .4f, size).Moves(bear - 140, -110, .3f, .5f));
        // The oil doesn't go through Lies, because the can flies to the bike and not into the
        // hand. Its times build on each other: the can arrives at .9 and is tipped by 1.1, the
        // drop comes at 1.3, falls from 1.4 to 1.9 and leaves, and the sparkle follows at 2 with
        // its sound.
        return Living.WalksTo("bear",
            .8f, Place.Street, [Bike.Built(160, -130, 600, "back wheel", "seat", "bell", "basket")],
            Lies("These are my tools. I can fix things with them.", -600, "🧰", -810, 230),
            Lies("This is a screw. It's small, but it's strong.", -250, "🔩", -440, 130),
            Lies("Look at this wheel! It's broken.", 820, "broken wheel", 610, 240),
            ("Here is the oil. No more squeak, squeak!", 560,
                Pic("🛢️", 860, -290, 170),
                Group("oiled", 0, 0, 0, 0,
                    Pic("🛢️", 860, -290, 170).Moves(400, 60, .3f, .6f).Turns(115, .7f, .4f),
                    Pic("💧", 315, 20, 70).Comes(1.3f).Moves(315, -170, 1.4f, .5f).Leaves(1.9f),
                    Pic("✨", 315, -220, 200).Comes(2).Sounds("fx:right", 2))));
    }

    // All parts lie below, and the bike is built above them.
    public Node V3()
    {
        // Slots and bike share these three numbers. A slot lies where its part will appear as long
        // as both are reckoned from them.
        const float size = 680, x = 0, y = 130;
        var part = new C3_L17_V3();
        (string Name, string Line)[] steps =
        [
            ("back wheel", "Let's build a bike! First the wheel at the back."),
            ("wheel", "Where is the wheel? It goes at the front."),
            ("seat", "I want to sit down. Where is the seat?"),
            ("bell", "Ring, ring! Where is the bell?"),
            ("basket", "And where can I put my apples? Bring the basket!"),
        ];
        // The order on the ground is mixed on purpose against the steps, and a place in this list
        // is the first number of an answer. One wheel picture serves both wheel steps. No step
        // asks for the screw, which is what the ending needs.
        Sprite[] pictures = ["🔔", "bike wheel", "🧺", "🔩", "bike seat"];
        // Makes the round, pale place where the part of step i belongs. Its slotIdx is the second
        // number of that step's answer.
        Node Slot((string Name, string) step, int i)
        {
            var (_, partX, partY, partSize) = Bike.Parts[step.Name];
            // Small parts still get a place wide enough to hit. A share of .1 would be 68 and is
            // raised to 130, while .4 gives 272 and stays. Half of it is the radius, which makes
            // the place a circle.
            var wide = Math.Max(partSize * size, 130);
            return Group($"place of {step.Name}",
                x + partX * size, y + partY * size, wide, wide,
                new Shape { Color = Color.White.Fade(.5f), Radius = wide / 2, Border = 8, BorderColor = Color.SoftInk.Fade(.45f) },
                new InventorySlot { slotIdx = i });
        }
        part.slotsList = [.. steps.Select(Slot)];
        // An answer is the picture's place in pictures, then the slot. If the seat's picture is
        // "bike seat", at index 4, step 2 gives "4,2". A picture that isn't in the list would give
        // -1, which fits none of the things.
        part.problems = [.. steps.Select((s, i) => Ask(s.Line, $"{Array.IndexOf(pictures, Bike.Parts[s.Name].Picture.Name)},{i}"))];
        var bike = Group("bike", x, y, size, size, Pic("bike frame", 0, 0, size));
        // The bike is drawn after the slots and covers them, so it must let touches and drops
        // through.
        bike.Touchable = false;
        // Each part goes into the bike's group hidden and at its own place, in the order of the
        // steps. The spread runs the Select at once, so the bike is complete when this line is
        // done.
        part.itemsList = [.. steps.Select(s => bike.Add(Later(Bike.PartOf(s.Name, size).Add(new Springy()).Node)))];
        // Five things from -400 to 400, 200 apart. The index is the one the answers use, so things
        // and pictures can't be sorted separately.
        Node[] things = [.. pictures.Select((p, i) => DropQuiz.Lying(p, i, -400 + i * 200, -265, 180))];
        var host = Host();
        // He rides it once round the park, and the screw is left.
        part.lastLine = "Ring, ring! Oh! Whose little screw is this?";
        // Spoken from the same text that is shown, so the line and its sound can't drift apart.
        part.lastClip = Spoken(part.lastLine, "fox surprised");
        // It hangs on a stand.
        var stand = Scenic.Box(x - 20, -90, 34, 480, 12, "#C3CCDB", "#8191AD");
        // These are the very nodes laid into the scene below, not copies. The filter leaves out
        // the screw, at index 3, so that it still lies there when the last line asks about it. Pip
        // and the ride aren't in the list either.
        part.workshop = [stand, .. part.slotsList, bike, host, .. things.Where((_, i) => pictures[i].Name != "🔩")];
        // Fox leaves on the right at 1.9, jumps to the far left within .01 while he is out of
        // sight, and rides in again from 2 to 3.2. A slower jump would show him sliding backwards
        // through the park.
        part.ride = Later(Bike.Ridden("fox", -500, -60, 620).Moves(1400, -60, .2f, 1.7f).Moves(-1400, -60, 1.9f, .01f).Moves(-260, -60, 2, 1.2f));
        // Drawn from back to front: stand, slots, bike, then the people and the loose things,
        // which have to stay above the bike while they are dragged. The last entry sets wrongSign
        // and adds the same node to the scene.
        return On(Place.Park, Scene(part,
            [
                new DragDropPart(),
                stand,
                .. part.slotsList,
                bike,
                host,
                Friend("pip", 740, holds: "🔧"),
                .. things,
                part.ride,
                part.wrongSign = WrongSign(130),
            ]));
    }

    /// <summary>
    /// Has two halves in one scene: first five things are shown one by one with a line each, then
    /// two things have to be found for each request. Both halves share one list of problems and are
    /// told apart by intersectionNo.
    /// </summary>
    public Node V4()
    {
        (Sprite Picture, string Line)[] told =
        [
            ("🧰", "My red box is full of tools."),
            ("🔩", "A little screw! Don't lose it."),
            ("🛢️", "The oil is for old, loud wheels."),
            ("broken wheel", "Oh! It looks like a banana."),
            ("bike wheel", "And here is a new, round wheel."),
        ];
        // They hang on the wall and stand on the bench.
        (Sprite Picture, float X, float Y, float Size, Func<Node, Node> Does)[] things =
        [
            ("🔩", -270, -85, 190, screw => screw.Turns(720, 0, 1)),
            ("🔔", 200, 260, 220, bell => bell.Wobbles(30, 0).Wobbles(30, .7f)),
            ("bike wheel", -130, 240, 340, wheel => wheel.Turns(-720, 0, 1.5f)),
            ("🛢️", 10, -50, 240, oil => oil.Moves(10, 90, 0, .4f).Turns(110, .3f, .4f)),
            ("bike seat", 490, 270, 230, seat => seat.Bobs(0, 60, 0).Bobs(0, 60, .7f)),
            ("🧰", 330, -30, 300, box => box.Bobs(0, 50, 0).Bobs(0, 50, .7f)),
            ("🧺", 640, -40, 260, basket => basket.Wobbles(14, 0).Wobbles(14, .7f)),
            ("broken wheel", 785, 235, 290, wheel => wheel.Moves(800, 30, 0, .4f).Turns(-50, .4f, .3f)),
        ];
        (string Line, string One, string Other)[] asked =
        [
            ("Squeak, squeak! I need my tools and the oil.", "🧰", "🛢️"),
            ("I want to fix it with a new wheel and a screw.", "bike wheel", "🔩"),
            ("Ring the bell, and sit down! Find the bell and the seat.", "🔔", "bike seat"),
            ("One wheel is broken, and one is new. Find the two wheels.", "broken wheel", "bike wheel"),
            ("Let's go shopping! I need the basket and the bell.", "🧺", "🔔"),
        ];
        // With five things told, the requests start at problem 5. Taking the length of told keeps
        // this right when a line is added.
        var part = new C3_L17_V4 { intersectionNo = told.Length, clipRight = Spoken("Thank you! That's right.") };
        // Gives the place of a picture in things, or -1 if the name doesn't match exactly. The
        // tool box is 5 and the oil 3, so the first request becomes "5,3".
        int Number(string thing) => Array.FindIndex(things, t => t.Picture.Name == thing);
        // The told lines come first and carry no answer, as nothing has to be found there. The
        // requests must follow them, because intersectionNo counts on it.
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a => Ask(a.Line, $"{Number(a.One)},{Number(a.Other)}"))];
        // Fox looks for the screw, can't stand the noise, and nearly eats the wheel.
        Node[] foxes =
        [
            Friend("fox", 610, Pose.Clap, y: Ground - 60),
            Friend("fox", 610, Pose.Kneel, y: Ground - 60).Feels(Feeling.Worried),
            Friend("fox", 610, Pose.Ears, y: Ground - 60).Feels(Feeling.Surprised),
            Friend("fox", 610, Pose.Eat, y: Ground - 60, holds: "🍌"),
            Friend("fox", 610, Pose.Jump, y: Ground - 60).Feels(Feeling.Happy),
        ];
        // Each group is the light, the thing and the fox with the same index, so told and foxes
        // have to be equally long. Positions inside count from the group at 150, 60: the fox at
        // 610, Ground - 60 stands at 760 and exactly on Ground in the scene.
        part.introItemsList = [.. told.Select((t, i) => Group("thing",
            150, 60, 620, 620,
            Pill("light", 0, 0, 620, 620, Color.White.Fade(.6f)),
            Big(t.Picture, 0, 0, 470),
            foxes[i]))];
        // The groups all lie on one spot, so just the first may be seen at the start.
        foreach (var item in part.introItemsList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // The index given to the click is the number that Number finds, so answers and touches
        // speak of the same thing.
        part.quizItemsList = [.. things.Select((t, i) => Playing(t.Picture.Name, t.Picture, t.X, t.Y, t.Size, t.Does).Calls(part.ClickItem, i))];
        // Hidden at first, since it would lie over the told things. The wall and the bench come
        // before the items, which therefore hang and stand in front of them.
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                Scenic.Box(310, 245, 1270, 410, 30, "#F6DDB8", "#EBC795").Edged(14, "#B97F48"),
                Table(270, Ground, 1300, 190),
                part.quizItemsList,
            },
        }.Fill());
        return On(Place.LivingRoom, Scene(part, part.introPanel, part.quizPanel, Host(holds: "🔧"), part.wrongSign = WrongSign(180))).Bare();
    }

    /// <summary>
    /// The first text is the letter to trace. The third one is a capital, though its line still
    /// says "w, w".
    /// </summary>
    public Node V5() => Tracing(
        ("w", new("wheel", "bike wheel", "w, w, wheel!", "")),
        ("w", new("window", "🪟", "w, w, window!", "")),
        ("W", new("water", "💧", "w, w, water!", "")));

    /// <summary>
    /// Each step gives the speaker with what he does, his line, and what else changes in the scene.
    /// A thing named again is moved: the screw comes at -330 -320, turns into the arm at -420 -90
    /// and later rolls to 90 -330, while "goes" takes the arm or the drop away. These directions
    /// are plain text, so the compiler doesn't notice a misspelled one.
    /// </summary>
    public Node V6() => Dialogue(
        ("robot sad", "Squeak, squeak! Can you help me, Rabbit?", "🦾 at -420 -130 size .5 turns 150"),
        ("rabbit surprised comes carries 🧰", "Oh! What is broken?", "robot sad"),
        ("robot worried points", "My arm. I can't wave!", "🦾 at -290 -320 turns 260, rabbit surprised carries 🧰"),
        ("rabbit happy 🦾 at -60", "I can fix it! Where is the screw?", "🦾 goes, 🧰 at 330 -270 size .7, robot happy"),
        ("robot happy points", "It's under my foot. Here you are!", "🔩 at -330 -320 size .3, rabbit 🦾"),
        ("rabbit effort 🔧 at -190", "One screw, and a little oil. Can you wave now?", "🔩 at -420 -90 turns 360, 💧 at -400 10 size .25"),
        ("robot happy dances", "Yes, I can! And I can dance!",
            "💧 goes, 🔩 at 90 -330 turns 900, rabbit happy dances at 330, 🎶 at 0 230 size .6, 🧰 at 760 -270"));

    // Everything has rolled out of the tool box, up to the roof and into the tree. What is found jumps back.
    public Node V7()
    {
        // The x of the tool box, used for the picture and for the flight of what is found, so
        // moving the box moves the target too.
        const float box = 800;
        (string Name, Sprite Picture, float Size, (float X, float Y)[] Places)[] kinds =
        [
            ("screw", "🔩", 150, [(-590, 30), (255, 120), (-90, -285)]),
            ("wheel", "bike wheel", 210, [(-745, 150), (60, 345), (-310, -250)]),
            ("oil", "🛢️", 200, [(-810, -235), (-560, -240), (330, -240)]),
            ("bell", "🔔", 170, [(-560, 265), (-400, 110), (60, -70)]),
        ];
        // Makes twelve things, three of each kind. The spot to touch is at least 170 wide, so a
        // screw of 150 is easier to hit while its picture keeps its size. What is found flies in
        // two halves: the screw from -590 is at 105, 400 after .3, in the box at 800, -180 after
        // .6, and gone then.
        Node[] things = [.. kinds.SelectMany(k => k.Places.Select(at => Spot(k.Name,
            at.X, at.Y, Math.Max(k.Size, 170), Math.Max(k.Size, 170),
            Pic(k.Picture, at.X, at.Y, k.Size),
            Pic(k.Picture, at.X, at.Y, k.Size).Moves((at.X + box) / 2, 400, 0, .3f).Moves(box, -180, .3f, .3f).Leaves(.6f))))];
        // Each thing gets a card with its own name, in the same order. The three screws share the
        // name "screw", so the one word in the question stands for all of them, and the words must
        // be spelled as in kinds.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Oh no! My box is open! Find all the screws.", "screw"),
                Ask("Now find all the wheels. They can roll!", "wheel"),
                Ask("And find all the oil.", "oil"),
                Ask("Ring, ring! Where are all the bells?", "bell"),
            ],
        };
        // The box comes last, so what flies in disappears behind its front and not before it.
        return On(Place.Garden, Scene(part,
            [
                Pic("🌳", -590, 50, 800),
                Pic("🏠", 60, 40, 560),
                Friend("mouse", 540, Pose.Point),
                .. things,
                Pic("🧰", box, -225, 330),
            ]));
    }

    // Fox's bike is nearly ready. What is found does its work on it.
    public Node V8()
    {
        // These have to stay constants, because the static function below may use them only as
        // such.
        const float size = 700, x = 250, y = -10;
        // Within V8 this hides the On that lays a scene on a place. It reckons a part's middle and
        // size from the bike's: a part at .3 across would be at 250 + 210 = 460.
        static (float X, float Y, float Size) On(string part) =>
            (x + Bike.Parts[part].X * size, y + Bike.Parts[part].Y * size, Bike.Parts[part].Size * size);
        var (wheel, seat, bell) = (On("wheel"), On("seat"), On("bell"));
        // The bike is built without wheel, seat and bell, the parts that are found and put on. A
        // question names its thing by the first text of Playing, and three things are asked for
        // twice. In a lambda such as bell => bell.Wobbles the name means the picture, but outside
        // it bell.X is the place from above. The 64 of the oil drop is written out by hand, so it
        // doesn't follow when x or size changes. The result is kept in a variable, as a wheel is
        // still added before it is returned.
        var quiz = Closing(new C3_L03_V8().LooksFor(Place.Street, [Host(), Bike.Built(x, y, size, "back wheel", "basket")],
            [
                Playing("seat", "bike seat",
                    seat.X, seat.Y, seat.Size,
                    seat => seat,
                    Friend("mouse", seat.X, Pose.Sit, .5f, seat.Y - 20).Comes(.1f)),
                Playing("bell", "🔔",
                    bell.X, bell.Y + 25, 140,
                    bell => bell.Wobbles(30, 0),
                    Pic("🎶", bell.X + 120, bell.Y + 150, 150).Comes(.2f)),
                Playing("broken wheel", "broken wheel",
                    -330, -215, 240,
                    wheel => wheel.Leaves(.8f),
                    Pic("🔨", -210, -60, 170).Turns(60, 0, .3f).Turns(0, .3f, .2f).Turns(60, .5f, .3f),
                    Pic("bike wheel", -330, -215, 240).Comes(.8f)),
                Playing("tools", "🧰",
                    -70, -255, 240,
                    box => box,
                    Pic("🔧", -70, -200, 140).Moves(-190, 20, 0, .4f).Turns(200, 0, .4f),
                    Pic("🪛", -70, -200, 140).Moves(-60, 70, .1f, .4f).Turns(160, .1f, .4f),
                    Pic("🔨", -70, -200, 140).Moves(60, -10, .2f, .4f).Turns(-200, .2f, .4f)),
                Playing("screw", "🔩",
                    250, -300, 160,
                    screw => screw.Moves(seat.X + 30, seat.Y - 90, 0, .5f).Turns(720, .5f, .8f)),
                Playing("wheel", "bike wheel",
                    800, -200, wheel.Size,
                    rolls => rolls.Turns(360, 0, .8f).Moves(wheel.X, wheel.Y, 0, .8f)),
                Playing("oil", "🛢️",
                    560, -265, 190,
                    oil => oil.Moves(150, 130, 0, .5f).Turns(115, .4f, .3f),
                    Pic("💧", 64, 60, 80).Comes(.7f).Moves(64, wheel.Y, .8f, .4f),
                    Pic("✨", 64, wheel.Y, 190).Comes(1.2f)),
            ],
            ("Oh no! It isn't round now.", "broken wheel"),
            ("It's round and new. Roll, roll, roll!", "wheel"),
            ("Turn it, and turn it again. It's small.", "screw"),
            ("Squeak, squeak! One drop, please.", "oil"),
            ("They live in a red box.", "tools"),
            ("I can't ride with it. Fix it, please!", "broken wheel"),
            ("w, w! Where is the new wheel?", "wheel"),
            ("Mouse is tired. Where can she sit?", "seat"),
            ("It holds the seat on the bike.", "screw"),
            ("Ring, ring! Here we come!", "bell")), Grows.Rocket).Ends("pip", "Three, two, one! Oh! Here is a wheel!");
        // Like the launch pad it stays behind.
        quiz.Below<Growing>()!.Node.Add(Named("launch pad", Pic("bike wheel", 200, 62, 125)).With(GrownPiece.End));
        return quiz;
    }
}
