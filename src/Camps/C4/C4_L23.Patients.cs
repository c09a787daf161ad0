using System.Runtime.CompilerServices;

namespace Kestova.Camps;

// What somebody has is seen from afar: flashes, clouds, a red nose, or an egg that fries on a hot head.
public sealed partial class C4_L23
{
    const float Foot = -430;

    static float Top(Node who) => who.Position.Y + who.Height * .93f;

    static Node RedNosed(Node who, float at = 0) => who.OnFace(at > 0 ? Pic("🔴", 0, 0, 0).Appears(at) : Pic("🔴", 0, 0, 0), .1f, .2f);

    static Node Fevered(Node who) => who.OnFace(Pic("🌡️", 0, 0, 0), .3f, .5f).Trembles(.4f).Trembles(1.8f);

    static Node Headache(string who, float x, float size) => Aching(Friend(who, x, Pose.Head, size, Foot).Feels(Feeling.Worried), size);

    static Node Aching(Node who, float size) =>
        AsOne([who, .. new[] { -1, 0, 1 }.Select(side => Pic("⚡", who.Position.X + side * 190 * size, Top(who) + (side == 0 ? 70 : 0) * size, 150 * size).Floating().Turned(side * -24).Wobbles(9, .3f + side * .1f))]);

    static Node Cough(string who, float x, float size) => AsOne(Friend(who, x, Pose.Shout, size, Foot).Feels(Feeling.Sick), Pic("💨", x + 235 * size, Foot + 300 * size, 300 * size).Floating().Mirrored());

    static Node Cold(string who, float x, float size) => RedNosed(Friend(who, x, Pose.Hold, size, Foot, "tissue").Feels(Feeling.Sad));

    static Node Fever(string who, float x, float size) => Fevered(Friend(who, x, Pose.Stand, size, Foot).Feels(Feeling.Tired));

    static Node Sick(string what, string who, float x, float size) => what switch { "headache" => Headache(who, x, size), "cough" => Cough(who, x, size), "cold" => Cold(who, x, size), _ => Fever(who, x, size) };

    [ModuleInitializer]
    internal static void PaintFaces()
    {
        foreach (var what in new[] { "headache", "cough", "cold", "fever" })
            Sprite.Paint($"panda has a {what}", 512, () => Group("", 0, 0, 512, 512, AsOne(Sick(what, "panda", what == "cough" ? -90 : 0, 1.2f)).At(0, -135)));
    }

    // Everybody is told on a page, and found again on the wall.
    public Node V2() => PhotoWall("panda", Place.Hospital, Words,
        // Her drum is much too loud.
        (View(new(Place.Bedroom), 1.4f, 200, 40, Headache("panda", -260, 1.2f), Friend("pip", 480, Pose.Drum, 1.2f, Foot).Feels(Feeling.Laughs)),
            "Thank you, Pip! You can drum on a pillow.", View(new(Place.Bedroom), 1.4f, 200, 40,
                Friend("panda", -430, Pose.Cheer, 1.25f, -430).Feels(Feeling.Content), Friend("pip", 330, Pose.Drum, 1.2f, -430), Pic("pillow", 560, -260, 430).Floating())),
        (View(new(Place.Library), 1.4f, 0, 40, Cough("panda", -330, 1.25f), Pic("📄", 330, 330, 230).Floating().Moves(640, 400, .5f, 1.6f).Turns(300, .5f, 1.6f),
            Pic("📄", 400, -60, 230).Floating().Moves(760, 60, .6f, 1.6f).Turns(-300, .6f, 1.6f), Friend("owl", 640, Pose.Ears, 1, Foot)),
            "Cough! Oh, sorry, Owl! Where are the books?", View(new(Place.Library), 1.4f, 0, 40,
                Cough("panda", -460, 1.2f), Friend("owl", 460, Pose.Head, 1.2f, -430).Feels(Feeling.Surprised),
                AsOne(Enumerable.Range(0, 5).Select(i => Pic(i % 2 == 0 ? "📕" : "📘", -100, 0, 230).Floating().Moves(60 + i * 180, 400 - i % 2 * 200, .3f + i * .08f, .9f).Turns(200 + i * 60, .3f, 1))))),
        (View(new(Place.Garden, Mood.Snow), 1.5f, -200, 40, Cold("panda", -60, 1.35f), Pic("🌨️", 560, 330, 330).Floating()),
            "Achoo! Now the snowman has a cold, too.", View(new(Place.Garden, Mood.Snow), 1.5f, -200, 40,
                Friend("panda", -430, Pose.Sneeze, 1.3f, -430).FacingRight().Wears(Clothes.Scarf),
                Pic("💨", -60, 130, 330).Floating().Mirrored().Comes(.3f), Pic("⛄", 400, -60, 800).Trembles(.6f), Pic("🌡️", 640, 60, 260).Floating().Comes(.9f))),
        (View(new(Place.Bedroom, Mood.Evening), 1.5f, 260, 40, Fever("panda", -60, 1.25f), Pic("🍳", -60, 400, 330).Floating().Wobbles(6, .5f), Friend("mouse", 560, Pose.Beg, 1.1f, Foot).Feels(Feeling.Hungry)),
            "Mouse likes my fever. Her egg is ready!", View(new(Place.Bedroom, Mood.Evening), 1.5f, 260, 40,
                Fever("panda", -430, 1.1f), Friend("mouse", 400, Pose.Eat, 1.5f, -430, "🍳").Feels(Feeling.Yummy))),
        (View(new(Place.Kitchen), 1.4f, 0, 40, Friend("mum", -480, Pose.Explain, 1.25f, Foot).AtIt(), Pic("💊", -285, -60, 190).Floating(), Friend("panda", 280, Pose.Drink, 1.15f, Foot, "glass with water").Feels(Feeling.Sour)),
            "It's bitter, but look! I can dance again!", View(new(Place.Kitchen), 1.4f, 0, 40,
                Friend("panda", -130, Pose.Dance, 1.35f, -430).Feels(Feeling.Laughs), Pic("💊", 480, -200, 280).Floating().Bobs(0, 60, .3f).Bobs(0, 60, 1), Friend("mum", -720, Pose.Clap, 1, -430))),
        (View(new(Place.Hospital), 1.5f, -100, 40, Friend("👩🏻‍⚕️", -300, Pose.Hold, 1.25f, Foot, "🩺"), Friend("panda", 400, Pose.Mouth, 1.15f, Foot)),
            "Now I'm the doctor. Open your mouth, please!", View(new(Place.Hospital), 1.5f, -100, 40,
                Friend("👩🏻‍⚕️", 380, Pose.Mouth, 1.25f, -430), Friend("panda", -330, Pose.Hold, 1.25f, -430, "🩺").FacingRight().Feels(Feeling.Laughs))));

    // Fox has everything that Owl asks for.
    public Node V5()
    {
        static Node Yard(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.SchoolYard), zoom, x, 40, there);
        static Node Fox(float x, Pose pose, float size = 1.3f) => Friend("fox", x, pose, size, Foot);
        static Node Owl(float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend("owl", x, pose, size, Foot, holds);
        return TalkInPictures(
            View(new(Place.Classroom), 1.3f, 0, 40, Fox(-300, Pose.Write, 1.15f).Feels(Feeling.Bored), Owl(420, Pose.Laugh)),
            ("fox sad", "Doctor Owl, I'm ill! I can't go to school.", Yard(1.2f, 0, Pic("bench", -430, -270, 760), Friend("fox", -430, Pose.Sit, 1.2f, -430).PutsOn("🧣").Feels(Feeling.Sad), Owl(420, Pose.Hold, 1.25f, "💼"))),
            ("owl worried", "Do you have a headache?", Yard(1.7f, 200, Owl(-420, Pose.Ask, 1.5f), Fox(420, Pose.Stand, 1.4f).Feels(Feeling.Shy))),
            ("fox cries", "Yes, I do! And I have a cough, too.", Yard(1.5f, -200, Aching(Fox(-60, Pose.Head, 1.1f).Feels(Feeling.Cries), 1.1f), Pic("💨", 200, 20, 330).Floating().Mirrored().Comes(1.4f))),
            ("owl", "Do you have a fever?", Yard(1.8f, 0, Owl(-360, Pose.Point, 1.5f), Pic("🌡️", 360, 20, 760).Floating())),
            ("fox scared", "Yes! I'm as hot as a pancake!", Yard(1.4f, 200, Fox(0, Pose.Shrug, 1.2f).Feels(Feeling.Tired), Pic("🥞", 0, 400, 330).Floating().Wobbles(6, .4f).Wobbles(6, 1.2f))),
            ("owl", "Hm. And do you have green ears?", Yard(1.6f, -200, Owl(0, Pose.Think, 1.7f), Pic("❓", 480, 260, 300).Floating().Comes(.6f))),
            // Everybody can see what colour they have.
            ("fox cries", "Yes, I do. They are very, very green!", Yard(2, 0, Friend("fox", -330, Pose.Ears, 1.7f, -700).Feels(Feeling.Cries), Pic("mirror with a fox", 470, -40, 980).Floating())),
            ("owl happy", "Fox, you are fine. Run, the bell is ringing!", Yard(1.2f, 200, Owl(-560, Pose.Laugh),
                Pic("🔔", -60, 310, 360).Floating().Wobbles(14, .2f).Wobbles(14, .7f).Wobbles(14, 1.2f), Fox(420, Pose.Run).FacingRight().Feels(Feeling.Surprised), Pic("💨", 80, -260, 230).Floating())));
    }

    // One after the other comes into Doctor Owl's room, and gets what helps.
    public Node V7()
    {
        const string line = "Good morning! So many animals are ill today.";
        static Node Other(string name, Node who, float x) => Spot(name, x, -140, 360, 580, who, who.Copy());
        static QuestionPage Asks(string asked, string who, float zoom, float x, Node waits, Node[] others, params IEnumerable<IPiece?> helped) =>
            new(asked, who, View(new(Place.Hospital) { Without = Furnishing.Bed }, zoom, x, 40, [.. others, Spot(who, -180, -60, 560, 720, waits, helped)]));
        Node elephant = Friend("🐘", -180, Pose.Stand, 1.5f, Foot), penguin = Friend("🐧", -180, Pose.Stand, 1.4f, Foot), lion = Friend("🐾🦁", -180, Pose.Stand, 1.4f, Foot);
        static Node Octopus(float x, float y, float size) => Pic("🐙", x, y, size);
        return By(new C4_L23_V7 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Hospital, "owl",
            Asks("Who has a cold and a very long nose?", "elephant", 1.2f, 0, elephant, [Other("penguin", Friend("🐧", 420, Pose.Stand, 1, Foot), 420), Other("octopus", Octopus(790, -260, 330), 790)],
                Friend("🐘", -180, Pose.Water, 1.5f, Foot), Pic("💨", 130, 330, 300).Floating().Mirrored().Moves(300, 130, .2f, .7f).Sounds("fx:whoosh", .2f),
                Pic("tissue", 160, 330, 230).Floating().Moves(430, 130, .3f, .8f).Turns(380, .3f, .8f)),
            Asks("Who has a fever and wants to sit on ice?", "penguin", 1.4f, 200, penguin, [Other("lion", Friend("🐾🦁", 420, Pose.Sit, .9f, Foot), 420), Other("giraffe", Pic("giraffe stands", 780, -120, 640), 780)],
                Pic("🧊", -180, -250, 420), Friend("🐧", -180, Pose.Cheer, 1.05f, -90).Feels(Feeling.Happy).Meant(), Pic("💨", 100, 60, 200).Floating().Comes(.4f)),
            Asks("Who has a cough? Roar! Cough! Roar!", "lion", 1.3f, -200, lion, [Other("octopus", Octopus(420, -260, 330), 420), Other("penguin", Friend("🐧", 780, Pose.Stand, 1, Foot), 780)],
                Friend("🐾🦁", -180, Pose.Cheer, 1.4f, Foot), Pic("🍵", -600, -270, 330), Pic("💛", 130, 280, 190).Floating().Comes(.4f)),
            Asks("Who needs a very, very long scarf?", "giraffe", 1.2f, 100, Pic("giraffe stands", -180, 40, 960),
                [Other("lion", Friend("🐾🦁", 400, Pose.Sit, .9f, Foot), 400), Other("elephant", Friend("🐘", 760, Pose.Stand, .85f, Foot), 760)],
                Pic("giraffe in her scarf", -180, 40, 960)),
            // He hangs from the lamp.
            Asks("Who has a headache? He sleeps upside down!", "bat", 1.5f, 0, AsOne(Scenic.Oval(-180, 130, 900, 800, "#FFF6D0B0"), Scenic.Box(-180, 470, 12, 160, 4, "#8C9AB3"),
                Pic("🦇", -180, 130, 640).Floating().Turned(180)), [Other("elephant", Friend("🐘", 420, Pose.Stand, .9f, Foot), 420), Other("octopus", Octopus(800, -260, 330), 800)],
                Scenic.Oval(-180, 130, 900, 800, "#FFF6D0B0"), Scenic.Box(-180, 470, 12, 160, 4, "#8C9AB3"), Pic("🦇", -180, 130, 640).Floating().Turned(180),
                Pic("eye-mask", -180, 105, 300).Floating().Turned(180).Comes(.1f), Pic("💤", 130, 330, 230).Floating().Comes(.5f)),
            Asks("Who takes his medicine with eight arms?", "octopus", 1.3f, 200, Octopus(-180, -130, 640), [Other("giraffe", Pic("giraffe stands", 420, -120, 640), 420), Other("lion", Friend("🐾🦁", 790, Pose.Sit, .85f, Foot), 790)],
            [
                Octopus(-180, -130, 640),
                // One in each arm.
                .. new Vector3[] { new(-270, -60, 50), new(-235, -190, 40), new(-140, -250, 20), new(-48, -270, 6), new(48, -270, -6), new(140, -250, -20), new(235, -190, -40), new(270, -60, -50) }
                    .Select((arm, i) => Pic("🥄", -180 + arm.X, -70 + arm.Y, 180).Turned(arm.Z).Floating().Comes(.1f + i * .09f)),
            ])));
    }

    public Node V8()
    {
        const string line = "I'm fine again! Do you know all this, too?";
        static Node Other(string what, string who, float x) => Spot(what, x, -120, 360, 620, Sick(what, who, x, .95f), Sick(what, who, x, .95f));
        static Node Thing(string name, Sprite look, float x) => Spot(name, x, -250, 300, 300, Pic(look, x, -250, 300));
        static Node Person(string name, string who, float x) => Spot(name, x, -120, 360, 620, Friend(who, x, Pose.Stand, 1, Foot));
        static Node Found(string what, float x, Node waits, params IEnumerable<IPiece?> then) => Spot(what, x, -90, 420, 680, waits, then);

        Node hungry = Friend("rabbit", -300, Pose.Beg, 1.1f, Foot).Feels(Feeling.Hungry), ill = Friend("panda", -300, Pose.Ask, 1.1f, Foot),
            shivers = Friend("panda", -300, Pose.Shoulders, 1.1f, Foot).Trembles(.3f), hippo = Friend("🦛", -300, Pose.Stand, 1.15f, Foot);
        var quiz = By(new C4_L23_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Garden, "panda",
            new("It comes from my mouth, and it's very loud.", "cough", View(new(Place.Garden), 1.3f, 200, 40,
                Other("cold", "rabbit", -300), Found("cough", 180, Cough("fox", 180, 1.05f),
                    Cough("fox", 180, 1.05f), Pic("🎩", 640, 160, 210).Floating().Moves(900, 420, .1f, 1).Turns(400, .1f, 1), Pic("🍃", 500, 260, 190).Floating().Moves(830, 60, .1f, 1)), Other("headache", "owl", 720))),
            new("Boom, boom! Is there a drum in my head?", "headache", View(new(Place.LivingRoom), 1.4f, -200, 40,
                Other("fever", "rabbit", -300), Found("headache", 230, Headache("bear", 230, 1),
                    Friend("bear", 230, Pose.Head, 1, Foot).Feels(Feeling.Surprised), Friend("mouse", 230, Pose.Drum, .55f, 190).Floating().Comes(.2f).Meant()), Other("cold", "fox", 740))),
            new("Open your mouth, please, and say: ahhh!", "doctor", View(new(Place.Hospital), 1.3f, 0, 40,
                hippo, Person("cook", "👨🏻‍🍳", 740), Found("doctor", 260, Friend("👩🏻‍⚕️", 260, Pose.Hold, 1.15f, Foot, "🩺"),
                    new Instead { of = hippo }, Friend("🦛", -300, Pose.Cheer, 1.15f, Foot), Friend("👩🏻‍⚕️", 260, Pose.Point, 1.15f, Foot).Feels(Feeling.Surprised), Pic("🦷", -200, 250, 190).Floating().Comes(.4f)))),
            new("Achoo! My nose looks like a tomato.", "cold", View(new(Place.Garden, Mood.Snow), 1.3f, 100, 40,
                Other("cough", "bear", -320), Found("cold", 260, Cold("panda", 260, 1.1f),
                    Friend("panda", 260, Pose.Shrug, 1.1f, Foot).OnFace(Pic("🍅", 0, 0, 0), .1f, .36f).Feels(Feeling.Surprised)), Other("headache", "rabbit", 740))),
            new("You can cook an egg on my head!", "fever", View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.3f, -200, 40,
                Other("cold", "owl", -300), Found("fever", 220, Fever("fox", 220, 1),
                    Fever("fox", 220, 1), Pic("🍳", 220, 300, 300).Floating().Comes(.1f).Wobbles(8, .6f).Sounds("fx:pop", .1f)), Other("cough", "rabbit", 700))),
            new("There are carrots in it, and it's hot.", "soup", View(new(Place.Kitchen), 1.4f, 200, 40,
                hungry, Found("soup", 140, Pic("🍲", 140, -230, 400),
                    new Instead { of = hungry }, Friend("rabbit", -300, Pose.Eat, 1.1f, Foot, "🥕").Feels(Feeling.Yummy), Pic("🍲", 140, -230, 400)), Thing("medicine", "💊", 520), Thing("blanket", "blanket", 820))),
            new("It isn't sweet. Mum gives it to me with water.", "medicine", View(new(Place.Bedroom), 1.3f, 0, 40,
                ill, Thing("soup", "🍲", 130), Found("medicine", 470, Pic("💊", 470, -250, 330),
                    new Instead { of = ill }, Friend("panda", -300, Pose.Drink, 1.1f, Foot, "glass with water").Feels(Feeling.Sour), Friend("mum", 500, Pose.Cheer, 1.05f, Foot)), Thing("blanket", "blanket", 820))),
            new("Only my nose sticks out. I'm so warm!", "blanket", View(new(Place.Bedroom, Mood.Night), 1.4f, -200, 40,
                shivers, Thing("medicine", "💊", 130), Thing("soup", "🍲", 800), Found("blanket", 460, Pic("blanket", 460, -230, 380),
                    new Instead { of = shivers }, Friend("panda", -300, Pose.Stand, 1.1f, Foot), Pic("blanket", -300, -90, 760).Floating(),
                    Scenic.Oval(-300, 40, 190, 140, "#FFFFFF", "#E3E0F0"), Scenic.Oval(-300, 66, 90, 62, "#3A2B3B"), Pic("💛", 60, 330, 200).Floating().Comes(.4f)))),
            new("Who asks: Do you have a headache?", "doctor", View(new(Place.Street), 1.3f, 200, 40,
                Person("police officer", "👮🏻", -300), Found("doctor", 230, Friend("👩🏻‍⚕️", 230, Pose.Ask, 1.1f, Foot),
                    Friend("👩🏻‍⚕️", 290, Pose.Ask, 1.1f, Foot), Headache("mouse", -40, .9f)), Person("cook", "👨🏻‍🍳", 740))),
            new("The thermometer says forty!", "fever", View(new(Place.LivingRoom, Mood.Evening), 1.3f, -100, 40,
                Other("headache", "rabbit", -300), Found("fever", 230, Fever("bear", 230, 1),
                    Fever("bear", 230, 1), Pic("🌡️", -30, 230, 380).Floating().Comes(.1f), Pic("💥", 30, 400, 200).Floating().Comes(.8f)), Other("cough", "owl", 800)))));
        return Closing(quiz, Grows.Robot).Ends("panda", "No, I don't have a cough. I have a robot!");
    }

    [ModuleInitializer]
    internal static void PaintWater() => Sprite.Paint("glass with water", 512, canvas =>
    {
        Drawn.Fill(canvas, "M 134 66 H 378 L 352 466 H 160 Z", "#F2FBFF", "#D6EEFF");
        Drawn.Fill(canvas, "M 150 176 H 362 L 344 456 H 168 Z", "#A9DFFB", "#5DB4EE");
        Drawn.Line(canvas, "M 188 110 L 202 400", "#FFFFFF", 16);
    });
}
