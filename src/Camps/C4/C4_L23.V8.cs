/*
 * Builds the last part, in which Panda is the doctor and ten riddles ask for an illness, a thing
 * or a person. V8 first defines small builders for beds, sofa, table and spots, then the patients
 * that change when they are helped, and then the pages. On each page the answer word equals the
 * name of one spot, and that spot carries the pieces shown after the right choice. The illnesses
 * are drawn by Sick where the figures stand on the ground, and by Sitting where furniture asks for
 * another height or pose. After the pages comes Panda in bed with a red nose.
 */
namespace Kestova.Camps;

// Panda is fine again, but now everybody else has his cold. He is the doctor, and in the end he sneezes.
public sealed partial class C4_L23
{
    /// <summary>A bed for three, of whom only the heads are seen. They lie in it at -560, 0 and 560.</summary>
    static Node[] BigBed(Color blanket, params IEnumerable<Node> who) =>
    [
        Box(0, -20, 1760, 640, 120, "#C98A55", "#8F5A36"), .. SideBySide(3, 560).Select(x => Pic("pillow", x, 60, 560)), .. who, Duvet(0, -350, 1880, 480, blanket),
    ];

    /// <summary>
    /// Returns the whole part: the opening line, the pages, the closing view and Panda's last
    /// sentence.
    /// </summary>
    public Node V8()
    {
        // One constant for the written and the spoken line, so that the child reads what it hears.
        const string line = "I'm fine again! But now all my friends are ill.";
        // Moves the figure and its signs as one piece, so flashes or cloud stay at the head. Owl
        // is put 60 higher than the others, at 10 instead of -50.
        static Node InBigBed(string what, string who, float x) => AsOne(Sick(what, who, x, 1.35f)).At(0, who is "owl" ? 10 : -50);
        // The spot is named after the illness, so on one page no two patients may have the same
        // one, or the answer wouldn't be clear.
        static Node Other(string what, string who, float x, bool inBed = false)
        {
            // A function, because it is called twice below and each call has to build new nodes
            // for the looks before and after.
            Node Looks() => inBed ? InBigBed(what, who, x) : Sick(what, who, x, 1.15f);
            return Spot(what, x, 0, 420, 620, Looks(), Looks());
        }
        // Picture and spot share x, height and the size of 280, so what is seen is what can be
        // tapped. The name is the answer word and may differ from the sprite.
        static Node Thing(string name, Sprite look, float x) => Spot(name, x, -160, 280, 280, Pic(look, x, -160, 280));
        // Somebody with empty hands stands; whoever is given a thing gets the pose for holding it.
        static Node Person(string name, string who, float x, Sprite? holds = null) => Spot(name, x, -60, 420, 760, Friend(who, x, holds is null ? Pose.Stand : Pose.Hold, 1.05f, NearFeet, holds));
        // Leaves out the room's own bed, since BigBed brings one for three. The light comes first
        // and so lies behind all the rest.
        static Node Night(params IEnumerable<IPiece?> there) => View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f, 0, 40, [Pic("soft light", 0, 100, 1900), .. there]);

        // On a sofa, or behind a table.
        static Node Sitting(string what, string who, float x, float size, float y, Pose pose = Pose.Sit)
        {
            // Made once for all the cases below, because pose and feet are given here, while Sick
            // draws its figures with fixed ones.
            var friend = Friend(who, x, pose, size, y);
            // Each word gets its sign as in Sick, and the last case is again the fever. The cough
            // cloud follows y and not the ground: on the sofa, with size 1.3 and y = -330, it lies
            // 273 to the right at a height of 99 and is 338 wide.
            return what switch
            {
                "headache" => Aching(friend.Feels(Feeling.Worried), size),
                "cold" => RedNosed(friend.Feels(Feeling.Sad)),
                "cough" => AsOne(friend.Feels(Feeling.Sneezes), Pic("💨", x + 210 * size, y + 330 * size, 260 * size).Mirrored()),
                _ => Fevered(friend.Feels(Feeling.Tired)),
            };
        }
        // Feet at -330 lift the patient onto the seat. The sofa has to come before these spots in
        // the view, so that they sit in front of it.
        static Node OnSofa(string what, string who, float x) => Sitting(what, who, x, 1.3f, -330);
        // Stands so low, at -620, that the table hides the legs. This works only if TableEdge
        // comes after the spots in the view.
        static Node AtTable(string what, string who, float x) => Sitting(what, who, x, 1.5f, -620, Pose.Stand);

        // These patients are kept in variables because Instead must name the very node that is in
        // the view. A second node built the same way wouldn't be the one to replace, and both
        // would be seen. Each one therefore appears twice on its page: once as a piece and once as
        // the of in the answer's spot.
        Node rabbit = Friend("rabbit", -600, Pose.Think, 1.4f, NearFeet), ill = InBed(-560, RedNosed(Friend("owl", 0, Pose.Stand, 1.1f)).Feels(Feeling.Sad), 1),
            shivers = Friend("fox", -600, Pose.Shoulders, 1.4f, NearFeet).Trembles(.3f), hippo = Friend("🦛", -520, Pose.Stand, 1.5f, NearFeet),
            bear = Friend("bear", -600, Pose.Stand, 1.4f, NearFeet).Feels(Feeling.Tired);
        // When adding a page, give one spot the answer word as its name and put what happens then
        // into that spot. The order of pieces is the order of layers: tables come before the
        // things on them, but the table's edge after those who stand behind it. In the closing
        // view four friends at -810, -550, 550 and 810 each hold a soup, which leaves the middle
        // for Panda's bed and fits the four soups in the last sentence.
        return WithCounter(By(new C4_L23_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Bedroom, "panda",
            new QuestionPage("It comes from his mouth, and it's very loud.", "cough", Night(BigBed("#8FD88A",
                Other("cold", "rabbit", 0, true), Spot("cough", -560, InBigBed("cough", "fox", -560), InBigBed("cough", "fox", -560)), Other("headache", "owl", 560, true))).Stays())
                .Then(Night(Cough("fox", -430, 1.5f), Friend("panda", 430, Pose.Fall, 1.2f, NearFeet).Feels(Feeling.Surprised), Pic("pillow", 130, 330, 360).Turned(30), Pic("📄", 760, 330, 230).Turned(-20))),
            new("Boom, boom! Is there a drum in his head?", "headache", View(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, 1.6f, -200, 40,
                Pic("soft light", 0, 100, 1900), Furniture("sofa", 0, -230, 3),
                Spot("fever", -560, OnSofa("fever", "rabbit", -560)), Spot("headache", 0, OnSofa("headache", "bear", 0),
                    Friend("bear", 0, Pose.Sit, 1.3f, -330).Feels(Feeling.Surprised), Friend("mouse", 0, Pose.Drum, .8f, -440).Comes(.2f)), Spot("cold", 560, OnSofa("cold", "fox", 560)))),
            new QuestionPage("There are carrots in it, and it's hot.", "soup", View(Place.Kitchen, Mood.Evening, 1.6f, 200, 40,
                rabbit, Table(330, NearFeet, 1180, 170, "#8FD3F5"), Thing("medicine", Medicine, 210), Thing("blanket", Blanket, 500), Thing("book", "📕", 780), Spot("soup", "🍲", -90, -150, 300,
                    new Instead { of = rabbit }, Friend("rabbit", -600, Pose.Eat, 1.4f, NearFeet, "🥕").Feels(Feeling.Yummy), Pic("🍲", -90, -150, 300)))),
            new QuestionPage("Open your mouth, please, and say: ahhh!", "doctor", View(Place.Zoo, 1.5f, 0, 40,
                hippo, Spot("doctor", 130, -60, 420, 760, Friend(Doctor, 130, Pose.Hold, 1.05f, NearFeet, "🩺"),
                    new Instead { of = hippo }, Friend("🦛", -520, Pose.Cheer, 1.5f, NearFeet), Friend(Doctor, 130, Pose.Point, 1.25f, NearFeet).Feels(Feeling.Surprised), Pic("🦷", -330, 330, 230).Comes(.4f)), Person("cook", "👨🏻‍🍳", 650, "🥄"))).Or([Person("police officer", "👮🏻‍♀️", 0, "🔦"), Person("builder", "👷🏻", 0, "🔨")]),
            new QuestionPage("Achoo! Her nose looks like a tomato.", "cold", View(Place.Garden, Mood.Snow, 1.5f, 100, 40,
                Other("cough", "bear", -620), Spot("cold", 100, Cold("pip", 100, 1.35f),
                    Friend("pip", 100, Pose.Shrug, 1.35f, NearFeet).OnFace(Pic("🍅", 0, 0, 0), .1f, .4f).Feels(Feeling.Surprised)), Other("headache", "rabbit", 660))).Or([Other("fever", "fox", 0)]),
            new QuestionPage("It isn't sweet. Mum gives it to Owl with water.", "medicine", View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.5f, 0, 40,
                ill, Table(370, NearFeet, 1100, 170, "#FFC2DA"), Thing("soup", "🍲", -30), Thing("blanket", Blanket, 510), Thing("sweet", "🍬", 780), Spot("medicine", Medicine, 240, -160, 280,
                    new Instead { of = ill }, InBed(-560, Friend("owl", 0, Pose.Drink, 1.1f, 0, "glass with water").Feels(Feeling.Sour), 1), Friend("mum", 130, Pose.Clap, 1.2f, NearFeet)))),
            new("You can cook an egg on his head!", "fever", View(new(Place.Kitchen, Mood.Night) { Without = Furnishing.Table }, 1.7f, -200, 40,
                Pic("soft light", 0, 100, 1900),
                Spot("cold", -580, AtTable("cold", "owl", -580)), Spot("fever", 560, AtTable("fever", "fox", 560),
                    AtTable("fever", "fox", 560), Pic("🍳", 560, 380, 330).Comes(.1f).Wobbles(8, .6f).Sounds("fx:pop", .1f)), Spot("cough", 0, AtTable("cough", "rabbit", 0)),
                TableEdge(-300, "#8FD3F5"), Pic("🍲", -300, -230, 230), Pic("🍵", 300, -230, 200))),
            new QuestionPage("<by=fox>Brr, I'm so cold! I want to hide under it.", "blanket", View(Place.CampSite, Mood.Night, 1.4f, -200, 40,
                shivers, Table(330, NearFeet, 1180, 170, "#8FD88A"), Thing("medicine", Medicine, -90), Thing("soup", "🍲", 500), Thing("book", "📕", 780), Spot("blanket", Blanket, 210, -160, 280,
                    new Instead { of = shivers }, Friend("fox", -600, Pose.Stand, 1.2f, NearFeet), Pic("woolly-hat", -600, 300, 400), Spread(-600, -180, 620, 500), Pic("💛", -230, 330, 230).Comes(.4f)))),
            new QuestionPage("Is Bear too hot? It can tell us.", "thermometer", View(Place.Hospital, Mood.Night, 1.5f, 200, 40,
                bear, Table(330, NearFeet, 1180, 170, "#FFC2DA"), Thing("soup", "🍲", -90), Thing("medicine", Medicine, 210), Thing("book", "📕", 500), Spot("thermometer", "🌡️", 780, -160, 280,
                    new Instead { of = bear }, Fever("bear", -600, 1.4f), Pic("🥵", -230, 330, 230).Comes(.4f)))),
            new QuestionPage("The thermometer says forty!", "fever", Night(BigBed("#F58FB0",
                Other("headache", "rabbit", -560, true), Spot("fever", 0, InBigBed("fever", "bear", 0), InBigBed("fever", "bear", 0), Pic("💥", 330, 330, 230).Comes(.3f)), Other("cough", "owl", 560, true))).Stays()))),
            View(new(Place.Bedroom, Mood.Snow) { Without = Furnishing.Bed }, 1.5f, 0, 40,
            [
                new Confetti(),
                InBed(0, RedNosed(Panda(Feeling.Surprised, size: 1.25f)), 1.15f),
                .. new[] { ("fox", -810), ("owl", -550), ("rabbit", 550), ("pip", 810) }.Select(f => Friend(f.Item1, f.Item2, Pose.Hold, 1, NearFeet, "🍲")),
            ]))
            .Ends("panda", "Achoo! Oh no! Can I have four soups, please?");
    }
}
