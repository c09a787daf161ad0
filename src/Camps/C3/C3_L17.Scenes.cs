namespace Kestova.Camps;

/// <summary>Pip mends Fox's bike, and one wheel is left.</summary>
public sealed class C3_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fix the bike!", "🔧");

    public override Place[] Places => [Place.Street, Place.Garden, Place.Park, Place.LivingRoom, Place.Playground, Place.Laboratory, Place.Hills, Place.Street];

    public override string[] Hosts => ["pip", "bear", "fox", "pip", "panda", "rabbit", "mouse", "fox"];

    static Node Nuts(float x, float y, float at = 0) => Pic("🔩", x, y + 260, 80).Comes(at).Moves(x, y, at, .6f);

    public Node V1() => Story(
        ([("fox", "Ring, ring! Here I come!"), ("fox", "Oh no! Crash!")],
            Page(Place.Street, Friend("pip", 650, Pose.Wave), Bike.Ridden("fox", -1300, -120, 620).Moves(-60, -120, 0, 3).Turns(-14, 3.1f, .3f).Sounds("fx:bounce", 3.1f), Pic("🪨", 230, -310, 150), Big("💥", 250, -40, 300).Comes(3.2f).Leaves(4.4f))),
        ([("fox", "My bike is broken! The wheel is broken, too."), ("pip", "I can fix it! I have my tools.")],
            Page(Place.Street, Friend("fox", -680, Pose.Think), Bike.Built(0, -110, 620, "back wheel", "seat", "basket"), Figure("broken wheel", 330, -250, 210), Friend("pip", 1250, holds: "🧰").Walks(680, 2.6f))),
        ([("pip", "One screw, two screws, three screws …"), ("fox", "Oh! Now there is no bike!")],
            Page(Place.Street, Friend("pip", -560, holds: "🔧"), Figure("bike frame", 60, -140, 470).Turns(-80, .5f, 1.5f), Figure("bike wheel", 470, -230, 220), Figure("bike seat", -180, -300, 130), Pic("🔔", 300, -320, 90), Nuts(-330, -320, .4f), Nuts(-40, -350, 1.2f), Nuts(210, -350, 2), Friend("fox", 780, Pose.Stand).Does(Pose.Think, 3))),
        ([("pip", "The seat goes here, and the wheel goes there."), ("pip", "And now a little oil. Ready!")],
            Page(Place.Street, Friend("pip", -620, holds: "🛢️").Does(Pose.Cheer, 5.4f), Bike.Built(40, -110, 620, "back wheel", "seat", "bell", "basket").Turns(4, .4f, .3f).Turns(-4, .8f, .3f).Turns(0, 1.2f, .3f), Big("✨", 60, 120, 300).Comes(4), Friend("fox", 720, Pose.Wave))),
        ([("fox", "Thank you, Pip! It works!"), ("pip", "But look! Here is a wheel!")],
            Page(Place.Street, Friend("pip", -640, Pose.Think).Gets("bike wheel", 2.6f), Bike.Ridden("fox", 60, -120, 620, "back wheel", "seat", "bell", "basket"), Big("❓", -420, 270, 170).Comes(2.6f))),
        ([("fox", "Look, Pip! I can ride on one wheel!"), ("pip", "Wow! Can you stop, too?")],
            Page(Place.Street, Friend("pip", -720, holds: "bike wheel"), Ride(-420, -90).Moves(420, -90, .2f, 3).Moves(-120, -90, 3.4f, 2.4f).Moves(1400, -90, 6, 2.4f), Figure("🐤", 780, -300, 120))));

    // On the back wheel alone.
    static Node Ride(float x, float y)
    {
        var ride = Bike.Ridden("fox", x, y, 560, "back wheel", "seat", "bell", "basket");
        ride.Angle = 32;
        return ride;
    }

    public Node V2() => ShowRound("bear",
        ("🧰", ["These are my tools.", "I can fix things with them."]),
        ("🔩", ["This is a screw.", "It's small, but it's strong."]),
        ("broken wheel", ["Look at this wheel!", "It's broken."]),
        ("🛢️", ["Here is the oil.", "No more squeak, squeak!"]));

    // All parts lie below, and the bike is built above them.
    public Node V3()
    {
        const float size = 680, x = 0, y = 130;
        var part = new C3_L17_V3();
        (string Name, string Line)[] steps =
        [
            ("back wheel", "Let's build a bike! First the wheel at the back."), ("wheel", "One more wheel! Put it at the front."), ("seat", "I want to sit down. Where is the seat?"),
            ("bell", "Ring, ring! Where is the bell?"), ("basket", "And where can I put my apples? Bring the basket!"),
        ];
        Sprite[] pictures = ["🔔", "bike wheel", "🧺", "🔩", "bike seat"];
        Node Slot((string Name, string) step, int i)
        {
            var (_, partX, partY, partSize) = Bike.Parts[step.Name];
            var wide = Math.Max(partSize * size, 130);
            return Group($"place of {step.Name}", x + partX * size, y + partY * size, wide, wide, new Shape { Color = Color.White.Fade(.5f), Radius = wide / 2, Border = 8, BorderColor = Color.SoftInk.Fade(.45f) }, new InventorySlot { slotIdx = i });
        }
        part.slotsList = [.. steps.Select(Slot)];
        part.problems = [.. steps.Select((s, i) => Ask(s.Line, $"{Array.IndexOf(pictures, Bike.Parts[s.Name].Picture.Name)},{i}"))];
        var bike = Group("bike", x, y, size, size, Pic("bike frame", 0, 0, size));
        bike.Touchable = false;
        part.itemsList = [.. steps.Select(s => bike.Add(Later(Bike.PartOf(s.Name, size).Add(new Springy()).Node)))];
        return On(Place.Park, Scene(part, [new DragDropPart(), .. part.slotsList, bike, Host(), Friend("pip", 740, Pose.Hold, holds: "🔧"),
            .. pictures.Select((p, i) => DropQuiz.Dragged(p, i, -400 + i * 200, -265, 172)), part.wrongSign = WrongSign(130)]));
    }

    public Node V4()
    {
        (Sprite Picture, string Line)[] told = [("🧰", "These are my tools."), ("🔩", "This is a screw."), ("🛢️", "This is oil."), ("broken wheel", "Oh! This wheel is broken."), ("bike wheel", "And this is a new wheel.")];
        Sprite[] things = ["🔩", "🔔", "bike wheel", "🛢️", "bike seat", "🧰", "🧺", "broken wheel"];
        (string Line, string One, string Other)[] asked =
        [
            ("Squeak, squeak! I need my tools and the oil.", "🧰", "🛢️"), ("I want to fix it with a new wheel and a screw.", "bike wheel", "🔩"), ("Ring the bell, and sit down! Find the bell and the seat.", "🔔", "bike seat"),
            ("One wheel is broken, and one is new. Find the two wheels.", "broken wheel", "bike wheel"), ("Let's go shopping! I need the basket and the bell.", "🧺", "🔔"),
        ];
        var part = new C3_L17_V4 { intersectionNo = told.Length, clipRight = Spoken("Thank you! That's right.") };
        int Number(string thing) => Array.FindIndex(things, t => t.Name == thing);
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a => Ask(a.Line, $"{Number(a.One)},{Number(a.Other)}"))];
        part.introItemsList = [.. told.Select((t, i) => Group("thing", 150, 60, 620, 620, Pill("light", 0, 0, 620, 620, Color.White.Fade(.6f)), Big(t.Picture, 0, 0, 470)))];
        foreach (var item in part.introItemsList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.introItemsList, Friend("fox", 760, Pose.Think) } }.Fill();
        part.quizItemsList = [.. things.Select((t, i) => Panel(t.Name, -310 + i % 4 * 330, i < 4 ? 255 : -75, 290, 290, Color.White, RightMark(290, 290), Pic(t, 0, 0, 220)).Calls(part.ClickItem, i))];
        part.quizPanel = Later(new Node("asked") { With = { part.quizItemsList } }.Fill());
        return On(Place.LivingRoom, Scene(part, part.introPanel, part.quizPanel, Host(holds: "🔧"), part.wrongSign = WrongSign(180)));
    }

    public Node V5() => Tracing(
        ("w", new("wheel", "bike wheel", "w, w, wheel!", "")), ("w", new("window", "🪟", "w, w, window!", "")), ("W", new("water", "💧", "w, w, water!", "")));

    public Node V6() => Dialogue(
        ("robot", "Squeak, squeak! Can you help me, Rabbit?", "🤖"), ("rabbit", "Oh! What is broken?", "💔"),
        ("robot", "My arm. I can't wave!", "💪"), ("rabbit", "I can fix it! Where is the screw?", "🔩"),
        ("robot", "It's under my foot. Here you are!", "🔩"), ("rabbit", "One screw, and a little oil. Can you wave now?", "🛢️"),
        ("robot", "Yes, I can! And I can dance!", "🎶"));

    public Node V7() => FindAll(
    [
        new("wheel", "bike wheel", "", "Now find all the wheels. They can roll!"), new("screw", "🔩", "", "Oh no! My box is open! Find all the screws."),
        new("oil", "🛢️", "", "And find all the oil."), new("bell", "🔔", "", "Ring, ring! Where are all the bells?"),
    ], Place.Garden);

    public Node V8() => Closing(FindSeveral(new C3_L03_V8(), [("tools", "🧰"), ("screw", "🔩"), ("oil", "🛢️"), ("broken wheel", "broken wheel"), ("wheel", "bike wheel")],
        ("It can't roll. It's broken! What is it?", "broken wheel"), ("It's new, and it can roll. What is it?", "wheel"), ("It's very small. Where is the screw?", "screw"), ("Squeak, squeak! What can help?", "oil"), ("They are all in one box. Where are my tools?", "tools"),
        ("I can't ride with this wheel! Which wheel is it?", "broken wheel"), ("w, w, wheel! Find the new wheel.", "wheel"), ("I can fix it with these. What are they?", "tools"), ("Turn it and turn it, and it holds the seat. What is it?", "screw"), ("Where is the oil?", "oil")));
}
