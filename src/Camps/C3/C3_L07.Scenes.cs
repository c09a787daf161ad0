namespace Kestova.Camps;

/// <summary>Monkey swings from tree to tree. The last bridge has teeth!</summary>
public sealed class C3_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Through the jungle", "🌴");

    public override Place[] Places => [Place.Jungle, Place.Zoo, Place.Desert, Place.River, Place.SchoolYard, Place.Jungle, Place.Meadow, Place.Jungle];

    public override string[] Hosts => ["pip", "fox", "owl", "pip", "rabbit", "bear", "mouse", "panda"];

    static readonly Word[] words =
    [
        new("lion", "🦁", "The lion can say: Roar!", "Who can say: Roar?"),
        new("giraffe", "🦒", "The giraffe has a long neck.", "Who has a very long neck?"),
        new("hippo", "🦛", "The hippo is big, and it can swim.", "Who is big and grey, and can swim?"),
        new("crocodile", "🐊", "The crocodile has many teeth.", "Who is long and green, and has many teeth?"),
        new("parrot", "🦜", "The parrot can fly and speak.", "Who can fly, and say hello?"),
    ];

    public Node V1()
    {
        var part = new C3_L07_V1 { isAutoLoad = true, leftMoveAmount = 300 };
        (Sprite Who, string Line, string Says)[] way =
        [
            ("🌴", "I'm Monkey. I live in the jungle. I want to visit Parrot!", "🥥"),
            ("🦁", "I can see a lion. Hello, Lion!", "Roar!"),
            ("🦒", "I can see a giraffe. She can eat from the trees.", "Yum!"),
            ("🦛", "There is the river. Can a hippo swim? Yes, it can!", "Splash!"),
            ("🐊", "And here is a bridge. Oh! The bridge has teeth! It's a crocodile!", "Snap!"),
            ("🦜", "Jump! Here I am, Parrot!", "Hello!"),
        ];
        Tell(part, [.. way.Select(w => ("rabbit", w.Line))]);
        // On its rope it has more room for a swing.
        Node Hanging(params IEnumerable<IPiece?> with) => Group("", 0, 0, 0, 0, [Pill("rope", 18, 290, 18, 460, "#6B8E3D"), Pic("🐒", 0, 0, 270), .. with]);
        part.angelTransform = Group("monkey", 750, 215, 270, 270, Named("stand", Hanging()), Later("anim", Hanging(Big("💛", -120, 150, 100))));
        return On(Place.Jungle, Scene(part, [.. way.Select((w, i) =>
        {
            Node Picture()
            {
                var picture = i == 0 ? Pic(w.Who, 0, 130, 600) : Pic(w.Who, 0, 0, 285);
                // It lies over the river like a bridge.
                if (w.Who.Name == "🐊") picture.Angle = -90;
                return picture;
            }
            // The first palm is there from the beginning, and Parrot sits high up.
            var (x, y) = i == 5 ? (-500, 225) : (750 - i * 300, -200);
            var animal = Group(w.Who.Name, x, y, 285, 285, new Springy(),
                Named("stand", Group("", 0, 0, 285, 285, Picture())),
                Later("anim", Group("", 0, 0, 285, 285, Group("hops", 0, 0, 285, 285, Picture(), w.Says == "🥥" ? Pic("🥥", -110, 60, 90) : Text(w.Says, 72, 0, 185, 300, 90, Color.White, weight: 800)), new Animator
                {
                    Motions = [new() { Name = "hop", Length = .7f, Loop = true, Tracks = [Track.Of("hops", Moves.Y, (0, 0), (.2f, 40), (.45f, 0), (.7f, 0))] }],
                })));
            return i == 0 ? animal : Later(animal);
        }), part.angelTransform]));
    }

    public Node V2()
    {
        var part = new C3_L07_V2 { isAnimation = true };
        Tell(part, [.. words.Select((w, i) => i switch { 0 => "This is the lion.", 1 => "This is the giraffe.", 2 => "This is the hippo.", 3 => "This is the crocodile.", _ => "This is the parrot." }), "And I'm Monkey! Touch us all, and say our names!"]);
        part.itemsList = [.. words.Select(w => w.Picture).Append("🐒").Select((picture, i) =>
            Group($"animal {i}", -750 + i * 300, i % 2 * 130 - 30, 270, 310, new Shape { Radius = 60, Shadow = 10 }, Pic(picture, 0, 0, 235), RightMark(270, 310)).Calls(part.ClickItem, i))];
        return Scene(part, Group("animals", 2000, 60, 1800, 700, part.itemsList), new Backdrop(Place.Zoo));
    }

    public Node V3() => Dialogue(
        ("🦁", "Can you see my friend Parrot?", "🦜"),
        ("owl", "No, I can't. Is she in the tree?", "🌴"),
        ("🦁", "No! Is she in the river?", "🌊"),
        ("owl", "No! Parrots can't swim.", "🐊"),
        ("🦁", "Where is she? I can't find her.", "❓"),
        ("owl", "Look up, Lion! What is that on your head?", "🦁"),
        ("🦁", "Oh! Hello, Parrot!", "🦜"))
        .Speaks("🦁", with: "dad");

    public Node V4() => HearAndTap(words, Place.River);

    // Written words fly under their pictures.
    public Node V5() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FliesHome);

    public Node V6() => Shadows(
    [
        new("giraffe", "🦒", "I can see a giraffe behind the trees.", ""), new("hippo", "🦛", "The hippo is in the river.", ""), new("parrot", "🦜", "The parrot sits in the tree.", ""),
        new("lion", "🦁", "The lion sleeps in the sun.", ""), new("monkey", "🐒", "Monkey can jump over the river.", ""),
    ]);

    public Node V7() => NameThem(words);

    public Node V8() => ClosingCards(
        [("hippo", "🦛"), ("parrot", "🦜"), ("jungle", "🌴"), ("lion", "🦁"), ("crocodile", "🐊"), ("monkey", "🐒"), ("giraffe", "🦒"), ("elephant", "🐘")],
        ("Who has a very long neck?", "giraffe"), ("Who can say: Roar?", "lion"), ("It's not a bridge. It has teeth! Who is it?", "crocodile"), ("Who can fly, and say hello?", "parrot"), ("Where is the hippo?", "hippo"),
        ("Who can swing from tree to tree?", "monkey"), ("Monkey lives here, in the trees. What is it?", "jungle"), ("Who has a long trunk?", "elephant"), ("I can see a lion. Can you see him, too?", "lion"), ("Monkey visits her friend in the tree. Who is it?", "parrot"));
}
