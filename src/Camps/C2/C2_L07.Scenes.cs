namespace Kestova.Camps;

/// <summary>Bedtime at the zoo: w to z.</summary>
public sealed class C2_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zzz at the zoo", "💤");

    public override Place[] Places => [Place.Zoo, Place.Meadow, Place.Zoo, Place.Zoo, Place.Classroom, Place.Bedroom, Place.Night, Place.Zoo];

    public override string[] Hosts => ["owl", "mei"];

    static Node Zoo(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Zoo, mood), with);

    // It yawns, grows while it does, and closes its eyes.
    static Node Yawning(Sprite head, Sprite asleep, float x) => Pic(head, x, -110, 400, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = asleep });

    public Node V1()
    {
        var part = new IntroPart();
        Tell(part, ("owl", "Look at my watch! It's time for bed!"), ("owl", "The wolf yawns. Good night, wolf!"), ("mei", "The zebra is so tired. Good night, zebra!"), ("mei", "Good night, lion! Good night, tiger!"), ("owl", "And the worm? It yawns, and yawns, and yawns!"), ("mei", "Zzz! All the zoo sleeps. Good night!"));
        var bed = Group("in bed", 470, -60, 0, 0);
        return Scene(part,
            Zoo(Mood.Evening, Friend("owl", -560, Pose.Point, 1.1f), Pic("⌚", 200, 60, 320, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.7f, 1.7f), time = 1.5f }), Big("🌙", 760, 340, 170)),
            Zoo(Mood.Evening, Friend("owl", -700, Pose.Wave), Yawning("🐺", "wolf asleep", 100), Big("💤", 520, 330, 190).Comes(3.4f)),
            Zoo(Mood.Evening, Friend("mei", -760, Pose.Wave), Pic("🛏️", 470, -150, 520), bed, Pic("🦓", -320, -110, 360, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 2.6f, target = bed }), Big("💤", 720, 250, 170).Comes(3)),
            Zoo(Mood.Night, Yawning("🦁", "lion asleep", -370), Yawning("🐯", "tiger asleep", 370), Big("💤", 0, 360, 190).Comes(3)),
            Zoo(Mood.Night, Friend("owl", -740, Pose.Think), Pic("🪱", 130, -190, 330, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(3.4f, 1.15f), time = 4 }), Big("🥱", 130, 190, 260).Comes(1.6f)),
            Zoo(Mood.Night, Friend("mei", -720, Pose.Mouth), Pic("wolf asleep", -330, -170, 300), Pic("lion asleep", 0, -170, 300), Pic("tiger asleep", 330, -170, 300), Pic("🪱", 650, -220, 220), Big("💤", -100, 130, 210).Comes(.5f), Big("💤", 280, 240, 160).Comes(1.1f), Big("🌝", 720, 320, 230)));
    }

    static readonly (string Name, Sprite Picture)[] words = [("wolf", "🐺"), ("worm", "🪱"), ("watch", "⌚"), ("yawn", "🥱"), ("zebra", "🦓"), ("zoo", "zoo")];

    public Node V2() => NameThem([.. words.Where(w => w.Name != "zebra").Select(w => new Word(w.Name, w.Picture, "", ""))]);

    // Some can't sleep. Find them and say good night.
    public Node V3() => new CardQuizPart().Around([new Backdrop(Place.Zoo, Mood.Night), Friend("owl", -740, Pose.Point), Pic("🌝", 130, 400, 170)],
            [("worm", "🪱", -430, -250, 180), ("wolf", "🐺", -160, -205, 280), ("zebra", "🦓", 190, -175, 340), ("fox", "🦊", 540, -210, 270), ("watch", "⌚", 815, -240, 210)],
            [Ask("w, w … He sings to the moon!", "wolf"), Ask("It has black and white stripes.", "zebra"), Ask("Tick, tock! What says that?", "watch"), Ask("It's long and very small.", "worm"), Ask("His name ends with x. Who is it?", "fox")]).Answering("Good night, worm!", "Good night, wolf!", "Good night, zebra!", "Good night, Fox!", "It's late. Go to bed!");

    public Node V4() => new C3_L07_V4().Stage("owl", new(Place.Zoo, Mood.Night), "mei",
        [Friend("🐺", -620, Pose.Cheer, .66f), Friend("mei", -210, Pose.Cheer, .7f), Friend("owl", 210, Pose.Cheer, .72f), Friend("fox", 620, Pose.Cheer, .64f)], 18,
        ["Come and sing good night with me!", "Good night, wolf, and good night, fox!"],
        ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));

    public Node V5() => new C2_L07_V5().Papers(Place.Classroom, Friend("owl", -740, Pose.Point), tries: true,
        ("w", "wolf", "🐺", "Down, up, down and up."), ("x", "fox", "🦊", "Down this way, and down that way."), ("y", "yo-yo", "🪀", "A short line, and a long one."), ("z", "zebra", "🦓", "Across, down, and across."));

    public Node V6() => ChooseTheWord([.. words.Where(w => w.Name is not ("zoo" or "zebra")).Select(w => new Word(w.Name, w.Picture, "", w.Name == "yawn" ? "She is tired. What does she do?" : "What is it? Find its word."))]);

    // At night, everything is a shadow.
    public Node V7() => TellAndTest(
    [
        new("wolf", "🐺", "The wolf has a big nose.", "Whose shadow is it?"), new("worm", "🪱", "The worm has no legs.", "It's so long! What is it?"), new("zebra", "🦓", "The zebra has four legs.", "It has four legs. What is it?"),
        new("watch", "⌚", "My watch says tick, tock.", "It isn't an animal! What is it?"),
    ]);

    public Node V8() => ClosingCards(words,
        ("z, z … It has stripes.", "zebra"), ("Tick, tock! It's time for bed.", "watch"), ("He has big ears and sings to the moon.", "wolf"), ("Who is so tired?", "yawn"), ("All the animals live here.", "zoo"),
        ("It's long, and it has no legs.", "worm"), ("Good night, wolf! Where is it?", "wolf"), ("It's black and white. Who is it?", "zebra"), ("I have a watch. Where is it?", "watch"), ("Let's go to the zoo! Where is it?", "zoo"));
}
