namespace Kestova.Camps;

/// <summary>A chick comes out of its egg, and there is no mum.</summary>
public sealed class C3_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where's my mum?", "🐣");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.Forest, Place.Hills, Place.SchoolYard, Place.Meadow];

    public override string[] Hosts => ["pip", "mum", "pip", "owl", "mouse", "fox", "bear", "grandma"];

    // Everybody tells the little one who they are.
    static Node Asks(Place place, Sprite who, string says) => Page(place,
        Big("🐥", -1150, -235, 230).Moves(-480, -235, .2f, 1.6f), Figure(who, 330, -70, 560), Big("❓", -420, 40, 150).Comes(1.6f), Says(says, 260, 340, 460).Comes(3));

    public Node V1() => Story(
        ([("mouse", "Knock, knock! Hello! Here I am!"), ("mouse", "Oh! Where is my mum?")],
            Page(Place.Farm, Figure("🪺", 0, -190, 470), Figure("🥚", 0, -70, 260).Turns(12, .5f, .2f).Turns(-12, .8f, .3f).Turns(0, 1.1f, .2f).Leaves(1.6f), Big("🐣", 0, -50, 300).Comes(1.6f).Sounds("fx:pop", 1.6f), Big("❓", 300, 230, 200).Comes(4))),
        ([("mouse", "Are you my mum?"), ("bear", "Moo! No, I'm a cow. My baby is a calf.")], Asks(Place.Meadow, "🐄", "Moo!")),
        ([("mouse", "Are you my mum?"), ("rabbit", "Meow! No, I'm a cat. My baby is a kitten.")], Asks(Place.Garden, "🐈", "Meow!")),
        ([("mouse", "Are you my mum? You are yellow, too!"), ("pip", "No, little chick. I'm Pip. Listen! Who is that?")],
            Page(Place.Hills, Figure("🐥", -300, -235, 230), Friend("pip", 230, Pose.Think, 1.2f).Does(Pose.Point, 4), Says("Cluck, cluck!", 560, 350, 560).Comes(5))),
        ([("grandma", "Cluck, cluck! Where is my little chick?"), ("mouse", "Mum! Here I am!")],
            Page(Place.Farm, Big("🐔", 1250, -110, 480).Moves(300, -110, .2f, 2), Figure("🐥", -420, -235, 230).Moves(-60, -235, 3, 1), Big("💛", 60, 300, 240).Comes(4.2f), Friend("pip", -720, Pose.Cheer, .8f))));

    static Node Family(Place place, Sprite mother, Sprite baby) => Page(place,
        Figure(mother, -340, -20, 620), Figure(baby, 1200, -200, 270).Moves(150, -200, .3f, 1.5f), Big("💛", 150, 120, 150).Comes(2.2f));

    public Node V2() => Story(
        ("The cow is big. Her calf is small.", Family(Place.Farm, "🐄", "🐮")),
        ("The sheep is big. Her lamb is small.", Family(Place.Hills, "🐑", "🐑")),
        ("The cat is big. Her kitten is small.", Family(Place.LivingRoom, "🐈", "🐱")),
        ("The dog is big. Her puppy is small.", Family(Place.Park, "🐕", "🐶")),
        ("The hen is big. Her chick is small.", Family(Place.Farm, "🐔", "🐥")),
        ("And the little birds sit in their nest.", Page(Place.Forest, Big("🪺", 0, -100, 560), Figure("🐤", -120, 100, 190), Figure("🐤", 90, 110, 190), Figure("🐦", 1200, 300, 260).Moves(430, 230, .5f, 2))));

    public Node V3() => Song(new C3_L03_V3(), "pip", "hopscotch",
        ("Where is my mum? Where can she be?", Page(Place.Farm, Figure("🐥", 0, -110, 460), Big("❓", 360, 250, 220))),
        ("Are you my mum? No, moo, not me!", Page(Place.Meadow, Figure("🐥", -480, -200, 280), Figure("🐄", 260, -50, 560))),
        ("Are you my mum? Meow, not me!", Page(Place.Garden, Figure("🐥", -480, -200, 280), Figure("🐈", 260, -50, 520))),
        ("Cluck, cluck, little chick, come to me!", Page(Place.Farm, Figure("🐥", -200, -200, 280), Figure("🐔", 260, -50, 520), Big("💛", 0, 320, 200))));

    public Node V4() => Dialogue(
        ("owl", "Hello! Who is that in my tree?", "🌳"),
        ("🐶", "It's me, a puppy. Where is my mum?", "🐶"),
        ("owl", "Is she a cat?", "🐈"),
        ("🐶", "No! She can say woof.", "🐕"),
        ("owl", "Is she big or small?", "❓"),
        ("🐶", "She is very big, and she has a red ball.", "🔴"),
        ("owl", "Look down! She is under the tree.", "🐕"),
        ("🐶", "Mum! I can climb up, but I can't climb down!", "😂"))
        .Speaks("🐶", with: "mouse");

    public Node V5() => Tracing(
        ("n", new("nest", "🪺", "n, n, nest!", "")),
        ("N", new("nose", "👃", "n, n, nose!", "")),
        ("n", new("nut", "🥜", "n, n, nut!", "")));

    public Node V6() => AskThem(Place.Hills,
    [
        ("calf", "🐮", "Moo! Here I am, Mum!", "No! I'm a calf. Moo!"),
        ("kitten", "🐱", "Meow! Here I am, Mum!", "No! I'm a kitten. Meow!"),
        ("lamb", "🐑", "Baa! Here I am, Mum!", "No! I'm a lamb. Baa!"),
        ("puppy", "🐶", "Woof! Here I am, Mum!", "No! I'm a puppy. Woof!"),
        ("chick", "🐥", "Cheep! Here I am, Mum!", "No! I'm a chick. Cheep!"),
    ],
        ("The sheep asks: Where is my lamb?", "lamb"), ("The dog asks: Where is my puppy?", "puppy"), ("The hen asks: Where is my chick?", "chick"), ("The cow asks: Where is my calf?", "calf"), ("The cat asks: Where is my kitten?", "kitten"));

    public Node V7() => ReadTheCard([new("nest", "🪺", "", ""), new("chick", "🐥", "", ""), new("lamb", "🐑", "", ""), new("calf", "🐮", "", ""), new("kitten", "🐱", "", ""), new("puppy", "🐶", "", "")]);

    public Node V8() => Closing(FindSeveral(new C3_L03_V8(),
        [("lamb", "🐑"), ("nest", "🪺"), ("puppy", "🐶"), ("egg", "🥚"), ("chick", "🐥"), ("kitten", "🐱"), ("calf", "🐮"), ("hen", "🐔")],
        ("My mum is a sheep. Who am I?", "lamb"), ("My mum is a cow. Who am I?", "calf"), ("My mum is a cat. Who am I?", "kitten"), ("My mum is a dog. Who am I?", "puppy"), ("My mum is a hen. Who am I?", "chick"),
        ("Little birds live here. What is it?", "nest"), ("I'm little, and I can say woof. Who am I?", "puppy"), ("I'm little, and I can say moo. Who am I?", "calf"),
        ("I'm a mum. I can say cluck. Who am I?", "hen"), ("Knock, knock! The chick is in here. What is it?", "egg")));
}
