namespace Kestova.Camps;

/// <summary>Ring, ring! Pip calls Grandma, and the numbers go from zero to ten.</summary>
public sealed class C2_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "📞");

    public override Place[] Places => [Place.LivingRoom, Place.Jungle, Place.Bedroom, Place.Kitchen, Place.Garden, Place.Classroom, Place.Bedroom, Place.LivingRoom];

    public override string[] Hosts => ["pip", "mei", "grandma", "fox"];

    static readonly Clip ring = "tune@bell:" + string.Join(' ', Enumerable.Range(0, 2).Select(_ => string.Join(' ', Enumerable.Repeat("E6:0.07 C6:0.07", 5)) + " -:0.5"));

    /// <summary>Two who talk on the telephone, each at home.</summary>
    internal static Node Call(Node caller, Place here, Node called, Place there) => new Node("page")
    {
        With =
        {
            Half("here", -482, here, caller), Half("there", 482, there, called),
            Group("wall", 0, 0, 26, World.Height, new Shape()),
        },
    }.Fill();

    static Node Half(string name, float x, Place place, Node who)
    {
        who.Position = new(0, Ground);
        return Group(name, x, 0, 956, World.Height, new Mask(), Group("room", 0, 0, World.Width, World.Height, new Backdrop(place)), who);
    }

    internal static Node OnPhone(string who, float size = 1.2f) => Friend(who, 0, Pose.Hold, size, holds: "📞");

    public Node V1() => Story(
        ([("pip", "Today I call Grandma. I have her number!")],
            Page(Place.LivingRoom, Friend("pip", -900, holds: "📱").Walks(-260), Panel("paper", 460, 80, 560, 300, "#FFF6E0", Pic("👵🏻", -170, 0, 170), Text("5 2 0", 120, 90, 0, 320, weight: 800)).Comes(2))),
        ([("pip", "Hello, Grandma?"), ("🐵", "Hello! This is the zoo. Do you have a banana?")],
            Call(OnPhone("pip"), Place.LivingRoom, OnPhone("🐵"), Place.Zoo)),
        ([("pip", "Sorry, wrong number! Hello, Grandma?"), ("👩🏻‍⚕️", "Hello, this is the vet. Is your cat all right?")],
            Call(OnPhone("pip"), Place.LivingRoom, OnPhone("👩🏻‍⚕️"), Place.Hospital)),
        ([("pip", "Sorry, wrong number! Hello, Grandma?"), ("bear", "Aaah! It's Bear. I sleep. Good night!")],
            Call(OnPhone("pip"), Place.LivingRoom, OnPhone("bear", 1.1f), Place.Cave)),
        ([("fox", "Read the number again, Pip! Five, two, zero."), ("pip", "Zero! Not nine. Oh!")],
            Page(Place.LivingRoom, Friend("fox", -600, Pose.Point), Panel("paper", 0, 130, 720, 330, "#FFF6E0", Pic("👵🏻", -230, 0, 190), Text("5 2 0", 150, 110, 0, 420, weight: 800)), Friend("pip", 600, Pose.Think).Does(Pose.Cheer, 4.5f))),
        ([("grandma", "Hello, Pip! This is Grandma."), ("pip", "Hooray! It's you!")],
            Call(Friend("pip", 0, Pose.Cheer, 1.2f), Place.LivingRoom, OnPhone("grandma"), Place.Kitchen)));

    // On every page the telephone shows the key, and so many bananas are there. The monkey wants them all.
    public Node V2() => Film([.. Enumerable.Range(0, 11).Select(i =>
    {
        var phone = Phone(560);
        foreach (var digit in $"{i}") phone[$"key {digit}"]["right"].Show();
        phone["display"].Get<Label>()!.Text = $"{i}";
        var bananas = Enumerable.Range(0, i).Select(b => Pic("🍌", -690 + b % 5 * 175, b < 5 ? 300 : 130, 165).Comes(.3f + b * .12f));
        return (new[] { ("mei", i switch { 0 => "Zero. No bananas!", 1 => "One. One banana!", _ => $"{Numbers.Capital(i)}!" }) },
            Page(Place.Zoo, [phone, .. bananas, Panel("word", -90, -210, 480, 190, Color.White, Text(Numbers.Word(i), 130, 0, 0, 460, weight: 800)), Friend("🐵", -600, i == 0 ? Pose.Think : i == 10 ? Pose.Cheer : Pose.Stand, .72f)]));
    })]);

    public Node V3() => Story(
        ([("jun", "Ring, ring! Hello, this is Jun."), ("mei", "Hello, Jun! This is Mei. I'm at Grandma's.")],
            Call(OnPhone("jun"), Place.Bedroom, OnPhone("mei"), Place.Kitchen)),
        ([("jun", "What do you have there?"), ("mei", "I have cake! Do you like cake?")],
            Call(OnPhone("jun").Does(Pose.Think, 1), Place.Bedroom, Friend("mei", 0, Pose.Hold, 1.2f, holds: "🍰"), Place.Kitchen)),
        ([("jun", "Yes, I do! What's the number of the house?"), ("mei", "It's number seven. Run!")],
            Call(OnPhone("jun"), Place.Bedroom, Group("mei and the door", 0, 0, 0, 0, Friend("mei", -150, Pose.Point, 1.1f, y: 0), Panel("number", 250, 480, 220, 220, Color.Blue, Text("7", 170, 0, 0, 200, 200, Color.White, weight: 800))), Place.Street)),
        ([("jun", "Hello! Here I am!"), ("mei", "Eight, nine, ten! You are fast!")],
            Page(Place.Kitchen, Friend("jun", -1150).Moves(-330, Ground, .3f, 1.5f).Does(Pose.Cheer, 2), Table(160, Ground, 460, 240), Big("🍰", 160, 10, 250), Friend("mei", 640, Pose.Wave))));

    public Node V4()
    {
        var part = new C2_L10_V4 { introSectionCount = 5, answerList = ["call", "number", "answer", "wrong", "zero"], rightAudio = "fx:right" };
        Tell(part,
            ("grandma", "This is my telephone."),
            ("grandma", "These are numbers. This is my number."),
            ("grandma", "Zero is a number, too."),
            ("grandma", "I call my friend. One, zero, two."),
            ("grandma", "Listen! It rings."),
            ("grandma", "My friend answers!"),
            ("grandma", "You want to talk to me. What do you do?"),
            ("grandma", "Four is a …"),
            ("grandma", "Ring, ring! What do you do?"),
            ("grandma", "Two, four, three? No, no! That's …"),
            ("grandma", "No cake for Fox! How many cakes?"));
        Node Scene4(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);
        var telephone = Big("☎️", 240, 60, 560);
        telephone.Turns(-8, 1.8f, .1f).Turns(8, 1.95f, .15f).Turns(-8, 2.1f, .15f).Turns(8, 2.25f, .15f).Turns(0, 2.4f, .1f).Turns(-8, 3.2f, .1f).Turns(8, 3.35f, .15f).Turns(0, 3.5f, .1f);
        (string Name, Sprite Picture)[] answers = [("number", "🔢"), ("zero", "0️⃣"), ("call", "📲"), ("answer", "📞"), ("wrong", "❌")];
        var panel = Later(Page(Place.Kitchen, [Friend("grandma", -720, Pose.Point), .. answers.Select((a, i) => Panel(a.Name, -170 + i % 3 * 400 + i / 3 * 200, i < 3 ? 255 : -95, 360, 320, Color.White,
            RightMark(360, 320), Pic(a.Picture, 0, 42, 200), Text(a.Name, 70, 0, -105, 330, weight: 800), WrongSign(170)))]));
        return Scene(part,
            Scene4(Friend("grandma", -560, Pose.Point, 1.1f), Table(240, Ground, 660, 165), Big("☎️", 240, 60, 560)),
            Scene4(Friend("grandma", -560, Pose.Wave, 1.1f), Panel("paper", 260, 110, 800, 420, "#FFF6E0", Text("5 2 0", 230, 0, 0, 760, weight: 800))),
            Scene4(Friend("grandma", -560, Pose.Point, 1.1f), Big("0️⃣", 260, 90, 520)),
            Scene4(Friend("grandma", -620, Pose.Hold, 1.1f, holds: "📲"), Phone(320, 60)),
            Scene4(Friend("grandma", -560, Pose.Think, 1.1f), Table(240, Ground, 660, 165), telephone),
            Call(OnPhone("grandma", 1.1f), Place.Kitchen, OnPhone("👵🏼", 1.1f), Place.Garden),
            panel,
            part.askTransform = Group("ringing", 0, 0, 0, 0, new Speaker { Clip = ring, PlayOnShow = true, Enabled = false }),
            part.answerTransform = Group("answering", 0, 0, 0, 0, new Speaker { Clip = Spoken("Hello! Who is there?", "owl"), PlayOnShow = true, Enabled = false }));
    }

    public Node V5()
    {
        (string Who, string Name, string Number, string Reply)[] friends =
        [
            ("fox", "Fox", "231", "Hello, this is Fox! Do you have a cake?"),
            ("rabbit", "Rabbit", "405", "Hello, this is Rabbit! I'm in the garden."),
            ("bear", "Bear", "670", "Aaah! This is Bear. I'm in bed."),
            ("mouse", "Mouse", "918", "Hello, this is Mouse! I have cheese!"),
            ("grandpa", "Grandpa", "352", "Hello, this is Grandpa. Who are you?"),
            ("panda", "Panda", "846", "Hello, this is Panda! Come and play!"),
        ];
        var phone = Phone(440);
        var face = Pic(Role.Of(friends[0].Who).Head, 0, 0, 400);
        var part = new C2_L10_V5
        {
            _phonedials = KeysOf(phone), _dialAudios = Tones(), _curNumberTxt = phone["display"].Get<Label>(),
            img = face.Get<Picture>(),
            sprites = [null, .. friends.Skip(1).Select(f => Role.Of(f.Who).Head)],
            problems = [.. friends.Select(f => Ask($"Call {f.Name}! {Numbers.Digits(f.Number)}.", f.Number))],
            _callResults = [.. friends.Select(f => new CallResult { right_restxt = f.Reply, right_resAudio = Spoken(f.Reply, f.Who), wrong_restxt = "Sorry, wrong number!", wrong_resAudio = Spoken("Sorry, wrong number!") })],
        };
        return On(Place.Garden, Scene(part, Panel("window", -380, 60, 620, 620, Color.White, Group("glass", 0, 0, 550, 550, new Shape { Color = "#CDEBFF", Radius = 40 }), face), phone));
    }

    public Node V6() => ReadTheCard(
    [
        new("zero", "0️⃣", "", ""), new("number", "🔢", "", ""), new("call", "📲", "", ""), new("answer", "📞", "", ""), new("wrong", "❌", "", ""), new("ring", "🔔", "", ""),
    ]);

    // It rings somewhere in the dark.
    public Node V7() => SearchWithTorch(
    [
        new("phone", "📱", "Hello? Who is there?", "Ring, ring! Where is the phone?"),
        new("three", "3️⃣", "It's a three.", "Where is the number three?"),
        new("zero", "0️⃣", "It's a zero.", "Where is the number zero?"),
        new("seven", "7️⃣", "It's a seven.", "Where is the number seven?"),
        new("ten", "🔟", "It's a ten.", "Where is the number ten?"),
    ], Place.Bedroom);

    public Node V8() => Closing(FindSeveral(new CardQuizPart(),
        [("call", "📲"), ("zero", "0️⃣"), ("wrong", "❌"), ("answer", "📞"), ("three", "3️⃣"), ("numbers", "🔢")],
        ("Ring, ring! Answer the phone.", "answer"),
        ("Find the number zero.", "zero"),
        ("Pip wants to call Grandma. Call her!", "call"),
        ("Hello? This is the zoo! Sorry …", "wrong"),
        ("One, two, … What comes now?", "three"),
        ("One, two, three, four. What are they?", "numbers"),
        ("I have no apples. How many?", "zero"),
        ("Fox calls you. Say hello!", "answer"),
        ("I have a cat, a dog and a bird. How many pets?", "three"),
        ("Two and two is ten. Right or wrong?", "wrong")));
}
