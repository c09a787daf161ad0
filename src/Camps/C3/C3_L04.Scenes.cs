namespace Kestova.Camps;

/// <summary>Nobody can go on: a duck family sits on the road.</summary>
public sealed class C3_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Beep, beep!", "🚕");

    public override Place[] Places => [Place.Street, Place.Playground, Place.Park, Place.Street, Place.Street, Place.Bus, Place.Hills, Place.Street];

    public override string[] Hosts => ["fox", "panda", "owl", "jun", "mouse", "bear", "pip", "fox"];

    // Wherever they go, the little ones come after.
    static Node Ducks(float x, float y = -285) => Group("ducks", x, y, 0, 0, Figure("🦆", 0, 25, 240), Figure("🐥", 190, -30, 130), Figure("🐥", 320, -30, 130), Figure("🐥", 450, -30, 130));

    static Node Grey(float y = -300) => Panel("road", 0, y, 2100, 250, "#7C8597", SideBySide(7, 300).Select(x => Pill("line", x, 0, 150, 18, Color.White)));

    static readonly string[] parts = ["back wheel", "wheel", "seat", "bell", "basket"];

    // Their way leads to the left, and so does the bike.
    static Node ToTheLeft(Node bike)
    {
        bike.Scale = new(-1, 1);
        return bike;
    }

    static Node Road(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Grey(), .. with]);

    public Node V1() => Story(
        ([("jun", "Taxi, taxi! To the zoo, please!"), ("bear", "Beep, beep! Here we go!")],
            Road(Friend("jun", -420, Pose.Wave, y: -165), Figure("🚕", 1300, -160, 470).Moves(230, -160, .4f, 2).Sounds("fx:whoosh", .4f))),
        ([("bear", "Oh! Stop! Who is on the road?"), ("jun", "It's a duck family!")],
            Road(Ducks(-560), Figure("🚕", 1300, -165, 430).Moves(480, -165, .3f, 1.2f), Big("❗", 360, 200, 200).Comes(1.6f))),
        ([("zarir", "Beep, beep! I'm in a truck, and I can't go."), ("panda", "I'm in a fire engine, and I can't go!")],
            Road(Ducks(-815), Figure("🚕", -105, -200, 330), Figure("🚚", 1300, -190, 380).Moves(280, -190, .2f, 1.6f), Figure("🚒", 1600, -190, 380).Moves(700, -190, 1.4f, 2), Says("Beep, beep!", 280, 210, 480).Comes(2))),
        ([("fox", "Stop, stop! I can help. I can ride my bike to them.")],
            Road(Ducks(-800), ToTheLeft(Bike.Ridden("fox", 1400, -110, 600, parts)).Moves(230, -110, .2f, 2.2f))),
        ([("fox", "Come with me, little ducks! One, two, three, four."), ("duck", "Quack, quack! Thank you!")],
            Road(ToTheLeft(Bike.Built(650, -150, 480, parts)), Friend("fox", -100, Pose.Wave).Moves(-620, Ground + 130, 1, 4), Ducks(160).Moves(-330, -70, 1, 4))),
        ([("jun", "The road is free! Thank you, Fox!"), ("fox", "Bye-bye! Oh! Where is my bike?")],
            Road(Figure("🚒", -250, -190, 330).Moves(-1400, -190, .4f, 2.4f), Figure("🚚", 180, -190, 330).Moves(-1400, -190, .9f, 2.6f), Friend("fox", 420, Pose.Wave).Does(Pose.Think, 3.4f),
                ToTheLeft(Bike.Ridden("mouse", 1400, -110, 600, parts)).Moves(-1400, -110, 4, 3))));

    public Node V2() => TellAndAsk(
    [
        new("bike", "🚲", "I can ride a bike.", "It has two wheels, and it's slow. What is it?"),
        new("motorbike", "🏍️", "Brrrm! I can ride a motorbike.", "It has two wheels, and it's very fast. What is it?"),
        new("truck", "🚚", "The truck is big and long.", "It can carry your bed. What is it?"),
        new("fire engine", "🚒", "The fire engine has a long ladder.", "Fire! What do we need?"),
    ]);

    public Node V3() => Tracing(
        ("t", new("taxi", "🚕", "t, t, taxi!", "")),
        ("T", new("truck", "🚚", "t, t, truck!", "")),
        ("t", new("train", "🚂", "t, t, train!", "")));

    public Node V4() => Dialogue(
        ("jun", "Fox, can you ride a bike?", "🚲"),
        ("fox", "Yes, I can! I'm very fast.", "💨"),
        ("jun", "Can you ride a motorbike?", "🏍️"),
        ("fox", "No, I can't. I'm too small.", "🦊"),
        ("jun", "Where is the bus?", "🚌"),
        ("fox", "It's on the road. Look! There it goes.", "🛣️"),
        ("jun", "Oh no! It was our bus!", "😱"),
        ("fox", "Sit on my bike, Jun. Beep, beep!", "🚲"));

    static Word Dark(string name, Sprite picture, string question) => new(name, picture, $"Here is the {name}!", question);

    public Node V5() => SearchWithTorch(
    [
        Dark("taxi", "🚕", "It's dark! Where is the yellow taxi?"), Dark("bike", "🚲", "I want to ride home. Find my bike."), Dark("truck", "🚚", "Find the big truck."),
        Dark("fire engine", "🚒", "Where is the red fire engine?"), Dark("motorbike", "🏍️", "Brrrm! Find the motorbike."),
    ], Place.Street);

    public Node V6() => TapTheLetter([new("bus", "🚌", "", ""), new("van", "🚐", "", ""), new("car", "🚗", "", "")], wholeWord: true);

    public Node V7() => Shadows(
    [
        new("taxi", "🚕", "Taxi, taxi! Take me home!", ""), new("truck", "🚚", "The truck is on the road.", ""), new("motorbike", "🏍️", "The motorbike is fast.", ""), new("bike", "🚲", "I can ride my bike to school.", ""),
        new("fire engine", "🚒", "Here comes the fire engine!", ""),
    ]);

    public Node V8() => Closing(WithTutorial(FindSeveral(new C3_L04_V8(),
        [("taxi", "🚕"), ("bike", "🚲"), ("plane", "✈️"), ("truck", "🚚"), ("train", "🚂"), ("fire engine", "🚒"), ("helicopter", "🚁"), ("bus", "🚌"), ("motorbike", "🏍️"), ("boat", "⛵")],
        ("Find the taxi and the truck.", "taxi,truck"),
        ("Find two things that can fly.", "plane,helicopter"),
        ("Where are the bus and the train?", "bus,train"),
        ("I can see a motorbike and a fire engine.", "motorbike,fire engine"),
        ("I can ride my bike to the boat. Find the bike and the boat.", "bike,boat"),
        ("Beep, beep! Find the taxi and the bus.", "taxi,bus"),
        ("Where are the truck and the motorbike?", "truck,motorbike"),
        ("Find the fire engine and the helicopter.", "fire engine,helicopter"),
        ("I can see a train and a bike.", "train,bike"),
        ("Find the boat and the plane.", "boat,plane")), "Find two things with two wheels.", "bike,motorbike"));
}
