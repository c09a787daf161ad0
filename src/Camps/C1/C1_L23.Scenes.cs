namespace Kestova.Camps;

/// <summary>U to Z: Zebra drives her van through the rain. There is one umbrella, and there are six friends.</summary>
public sealed class C1_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("U, V, W, X, Y, Z", "🦓");

    public override Place[] Places => [Place.Street, Place.Hills, Place.Classroom, Place.Street, Place.LivingRoom, Place.Playground, Place.Park, Place.Street];

    public override string[] Hosts => ["fox", "pip"];

    const string zebra = "🦓";

    static readonly Word[] words =
    [
        new("umbrella", "☂️", "U is for umbrella.", "It is raining! What do we need?"),
        new("van", "🚐", "V is for van.", "What says beep, beep?"),
        new("water", "🫗", "W is for water.", "What can you drink?"),
        new("fox", "🦊", "X is in fox and in box.", "Who is orange and white?"),
        new("yo-yo", "🪀", "Y is for yo-yo.", "What goes up and down?"),
        new("zebra", zebra, "Z is for zebra.", "Who is black and white?"),
    ];

    static Backdrop Wet(Place place) => new(place, Mood.Rain);

    // The van, and who looks out above it. One alone has more room.
    static Node Van(float x, float size, params string[] riders) => Group("van", x, Wheels(size), size, size, [.. riders.Select((who, i) => Pic(Role.Of(who).Head, SideBySide(riders.Length, size * .8f / riders.Length).ElementAt(i), size * (riders.Length > 1 ? .24f : .16f), size * (riders.Length > 1 ? .22f : .5f))), Pic("🚐", 0, 0, size)]);

    // So high it stands on the road.
    static float Wheels(float size) => size * .4f - 335;

    static readonly string[] friends = ["pip", "fox", "bear", "rabbit", "mouse", "panda"];

    static IEnumerable<Node> Queue(float from, float step, Pose pose) => friends.Select((who, i) => Friend(who, from + i * step, (Pose)(i % 2 == 0 ? pose : Pose.Stand), .62f));

    public Node V1() => Story(
        ([(zebra, "Beep, beep! I am Zebra, and this is my van."), (zebra, "It's raining. I like the rain!")],
            Page(Wet(Place.Street), Van(-1300, 620, zebra).Moves(0, Wheels(620), .2f, 2.5f), Figure("💦", -1500, -330, 200).Moves(-330, -330, .2f, 2.5f))),
        ([("pip", "Oh no! Water, water, water!"), ("fox", "My shoes are wet! And my tail!")],
            Page(Wet(Place.Park), [.. Queue(-750, 300, Pose.Think), Big("💧", -200, 330, 150).Comes(1), Big("💧", 260, 360, 150).Comes(1.4f)])),
        ([("bear", "Look! I have an umbrella!"), ("rabbit", "One umbrella? But we are six!")],
            Page(Wet(Place.Park), Friend("bear", -330, Pose.Cheer), Figure("☂️", -110, 190, 400), Friend("rabbit", 400, Pose.Think), Big("1️⃣", -640, 250, 200).Comes(2.4f), Big("6️⃣", 700, 250, 200).Comes(3.4f))),
        ([("mouse", "All under the umbrella! One, two, three …"), ("panda", "Oof! I am too big!")],
            Page(Wet(Place.Park), [Figure("☂️", 0, 270, 560), .. friends.Select((who, i) => Friend(who, -900 + i * 360, size: .62f).Walks(-290 + i * 116, .3f))])),
        ([(zebra, "Beep, beep! Come into my van!"), ("fox", "Hooray! Thank you, Zebra!")],
            Page(Wet(Place.Park), [Van(1400, 620, zebra).Moves(480, Wheels(620), 0, 1.8f), .. friends.Select((who, i) => Friend(who, -800 + i * 160, size: .55f).Does(Pose.Cheer, 2.6f))])),
        ([("pip", "And who has the umbrella now?"), ("snail", "Me! Bye-bye!")],
            Page(new Backdrop(Place.Hills), C1_L01.Rainbow().Comes(1), Van(-260, 760, friends).Moves(1500, Wheels(760), 3.4f, 3), Figure("☂️", 640, -130, 330), Friend("snail", 640, size: .9f))))
        .Speaks(zebra, with: "mum");

    public Node V2() => Tour("🐦", words);

    public Node V3() => Tracing([.. words.Select(w => (w.Text == "fox" ? "X" : w.Text[..1].ToUpperInvariant(), w))]);

    public Node V4() => FindThem(words, Place.Park).In(Mood.Rain);

    public Node V5() => ChooseTheWord([.. words.Select(w => w with { Question = "What is this? Find the word." })]);

    public Node V6() => TapTheLetter([new("van", "🚐", "", ""), new("fox", "🦊", "", ""), new("box", "📦", "", "")], wholeWord: true);

    public Node V7() => Shadows(words);

    public Node V8() => TapTheCard(words, closing: true).Asks(
        ("Touch the van.", "van"), ("What begins with Z?", "zebra"), ("It is raining. What do we need?", "umbrella"), ("Touch the yo-yo.", "yo-yo"), ("What begins with W?", "water"),
        ("Who has an X in his name?", "fox"), ("What begins with U?", "umbrella"), ("Touch the zebra.", "zebra"), ("What begins with V?", "van"), ("What begins with Y?", "yo-yo"));
}
