namespace Kestova.Camps;

/// <summary>The vet comes to see the pets: q to v.</summary>
public sealed class C2_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Quiet, the vet is here!", "🐢");

    public override Place[] Places => [Place.Street, Place.Park, Place.Garden, Place.Meadow, Place.Classroom, Place.Playground, Place.Garden, Place.Hospital];

    public override string[] Hosts => ["rabbit", "jun"];

    static Node Vet(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null)
    {
        var vet = Friend("👩🏻‍⚕️", x, pose, size, holds: holds);
        vet.Get<Actor>()!.Voice = "mum";
        return vet;
    }

    static Node Van(float x) => Group("van", x, -95, 620, 440, Pic("🚐", 0, 0, 600), Panel("sign", 30, -115, 130, 130, Color.White, Pic("🐾", 0, 0, 95)));

    static Node Snake(float x) => Figure("🐍", x, -210, 270);
    static Node Turtle(float x) => Figure("🐢", x, -230, 260);

    public Node V1() => Story(
        ([("mum", "Hello! I'm the vet. Where are the pets?"), ("rabbit", "Quiet, please! We are here.")], Page(Place.Street, Van(1300).Moves(600, -95, 0, 1.6f).Sounds("fx:roll", .1f), Vet(1100).Walks(120, 1.4f), Friend("rabbit", -260, Pose.Mouth), Snake(-530), Friend("snail", -790))),
        ([("mum", "Rabbit, you are the first."), ("rabbit", "My ear is so big today!")], Page(Place.Hospital, Vet(340, Pose.Point, 1.1f), Friend("rabbit", -300, Pose.Ears, 1.25f), Big("🥕", -300, 300, 190).Turns(160, .1f, .1f).Comes(2.4f))),
        ([("mum", "There is a carrot in your ear!"), ("rabbit", "Oh! Thank you! Yum, yum!")], Page(Place.Hospital, Vet(340, Pose.Cheer, 1.1f), Friend("rabbit", -300, Pose.Think, 1.25f).Gets("🥕", 1.8f))),
        ([("mum", "And you, little snake? What's that?"), ("jun", "Oh! That's my ball! It's in the snake!")], Page(Place.Hospital, Vet(-560, Pose.Think), Big("🐍", 0, -80, 520), Pic("⚽", 30, -180, 140), Friend("jun", 1150).Walks(600, 1.4f).Does(Pose.Head, 3))),
        ([("mum", "Snail is fine. But where is the turtle?"), ("snail", "She's late. She's slow. And I'm quick!")], Page(Place.Hospital, Vet(420, Pose.Point), Friend("snail", -300, size: 2.2f), Big("❓", 60, 320, 170).Comes(1.4f))),
        ([("pip", "Good morning! Here I am!"), ("mum", "Good morning? It's night, Turtle!")], Page(new Backdrop(Place.Street, Mood.Night), Figure("🐢", 1100, -200, 330).Moves(180, -200, 0, 3.4f), Vet(-420, Pose.Wave, 1.1f), Van(-1500))));

    static readonly (string Name, Sprite Picture)[] pets = [("rabbit", "🐰"), ("snake", "🐍"), ("snail", "🐌"), ("turtle", "🐢"), ("vet", "👩🏻‍⚕️"), ("cat", "🐱")];

    // Jun shows his pets.
    public Node V2() => ShowRound("jun",
        ("🐰", ["I have a rabbit.", "It has long ears."]), ("🐍", ["This is my snake.", "It's long and green."]), ("🐌", ["I have a snail.", "It has a little house."]), ("🐢", ["And this is my turtle.", "It's old, and it's slow."]));

    // They answer themselves.
    public Node V3() => AskThem(Place.Garden,
        [("rabbit", "🐰", "Yes! I'm a rabbit! Hop, hop!", "No, I'm a rabbit."), ("snake", "🐍", "Sss! Yes, I'm a snake!", "Sss! No, I'm a snake."), ("turtle", "🐢", "Yes … I'm … a turtle.", "No … I'm … a turtle."), ("snail", "🐌", "Yes, I'm a snail! That's my house.", "No, I'm a snail.")],
        ("Who has long ears?", "rabbit"), ("Who has no legs and says sss?", "snake"), ("s, s … It has a little round house. Who is it?", "snail"), ("t, t … Who is it?", "turtle"), ("r, r … Who is it?", "rabbit"));

    public Node V4() => new C2_L06_V4().Stage("hopscotch", new(Place.Meadow, Mood.Evening), "rabbit",
        [Friend("rabbit", -620, Pose.Cheer, .7f), Friend("jun", -210, Pose.Cheer, .7f), Friend("mei", 210, Pose.Cheer, .7f), Vet(620, Pose.Cheer, .62f)], -28,
        ["Sing with rabbit and the vet!", "Good night, all my pets!"],
        ("👸🏻", "q, q, queen."), ("🐰", "r, r, rabbit."), ("🐍", "s, s, snake."), ("🐢", "t, t, turtle."), ("☂️", "u, u, umbrella."), ("👩🏻‍⚕️", "v, v, vet."));

    public Node V5() => Tracing(
        ("q", new("queen", "👸🏻", "q, q, queen!", "")), ("r", new("rabbit", "🐰", "r, r, rabbit!", "")), ("s", new("snake", "🐍", "s, s, snake!", "")),
        ("t", new("turtle", "🐢", "t, t, turtle!", "")), ("u", new("umbrella", "☂️", "u, u, umbrella!", "")), ("v", new("vet", "👩🏻‍⚕️", "v, v, vet!", "")));

    public Node V6() => TalkAndAsk(
        [
            ("mei", "Do you have a pet, Bear?", "🐾"), ("bear", "Yes! I have a snail. It's very quick!", "🐌"), ("mei", "Quick? A snail? Ha ha!", "😄"),
            ("bear", "Do you have a pet, Mei?", "🐾"), ("mei", "Yes! I have a turtle. It sleeps in my shoe.", "🐢"),
        ],
        [("snail", "🐌"), ("turtle", "🐢"), ("snake", "🐍")],
        ("What pet does Bear have?", "snail", "Yes! Bear has a snail."), ("What pet does Mei have?", "turtle", "Yes! Mei has a turtle."), ("Who sleeps in Mei's shoe?", "turtle", "Yes! It's the turtle. Good night!"));

    // The lamp of the vet throws shadows.
    public Node V7() => Shadows([new("rabbit", "🐰", "It's a rabbit.", ""), new("snake", "🐍", "It's a snake.", ""), new("turtle", "🐢", "It's a turtle.", ""), new("snail", "🐌", "It's a snail.", "")]);

    public Node V8() => ClosingCards(pets,
        ("Hop, hop! Who has long ears?", "rabbit"), ("She helps all the pets. Who is she?", "vet"), ("t, t … Who is it?", "turtle"), ("It's long, and it has no legs.", "snake"), ("It has a little round house.", "snail"),
        ("v, v … Who is it?", "vet"), ("I have a rabbit. Where is it?", "rabbit"), ("Who is late? It's so slow!", "turtle"), ("It says sss! What is it?", "snake"), ("Bear has a snail. Where is it?", "snail"));
}
