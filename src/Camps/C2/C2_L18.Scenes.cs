namespace Kestova.Camps;

/// <summary>Grandpa meets his friends in the park, and Fox plays chess.</summary>
public sealed class C2_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("In the park with Grandpa", "♟️");

    public override Place[] Places => [Place.Park, Place.Garden, Place.River, Place.Park, Place.Park, Place.Library, Place.Hills, Place.Park];

    public override string[] Hosts => ["grandpa", "mei", "jun", "panda", "pip", "owl", "fox", "grandpa"];

    static readonly Word[] words =
    [
        new("park", "⛲", "This is our park.", "Where do we meet our friends?"),
        new("chess", "♟️", "Grandpa likes chess.", "What does Grandpa play?"),
        new("fan", "🪭", "I'm hot! I have a fan.", "It's so hot! What do I need?"),
        new("tea", "🍵", "I have tea for Grandpa.", "What is in the cup?"),
        new("swan", "🦢", "It's a swan.", "Who is white and swims?"),
    ];

    static Node ChessTable(float x = 0) => Table(x, Ground - 10, 520, 270);

    public Node V1() => Story(
        ([("grandpa", "Good morning, park! Good morning, friends!"), ("grandma", "Good morning! Do you like my fan?")],
            Page(Place.Park, Friend("grandpa", -1150).Walks(-430).Does(Pose.Wave, 2), Friend("fox", -1480).Walks(-780), Friend("grandma", 260, holds: "🪭"), Friend("👴🏼", 640, Pose.Cheer))),
        ([("grandpa", "It's a swan! Good morning, swan!")],
            Page(Place.River, Friend("grandpa", -620, Pose.Wave), Pic("🦢", 1150, -190, 380).Moves(120, -190, .3f, 4), Pic("🦢", 1500, -230, 190).Moves(460, -230, .3f, 4))),
        ([("grandpa", "Do you like chess, Fox?"), ("fox", "Yes, I do! I'm very good!")],
            Page(Place.Park, Friend("grandpa", -420, Pose.Point), Friend("fox", 400).Does(Pose.Cheer, 2), ChessTable(), Pic("♟️", -90, 10, 180), Pic("♟️", 90, 10, 180))),
        ([("🐦", "Peep! I like chess, too."), ("fox", "A little bird? Ha, ha!")],
            Page(Place.Park, Friend("grandpa", -640, Pose.Think), Friend("fox", 440, Pose.Cheer), ChessTable(), Pic("🐦", -900, 500, 170).Moves(-170, 5, .2f, 1.3f), Pic("♟️", 90, 10, 180))),
        ([("🐦", "One, two, three … and I win!"), ("fox", "Oh no! The little bird wins!")],
            Page(Place.Park, Friend("grandpa", -640, Pose.Cheer), Friend("fox", 440, Pose.Think).Does(Pose.Head, 2.6f), ChessTable(), Pic("🐦", -170, 5, 170).Moves(-60, 130, .4f, .4f).Moves(60, 5, .9f, .4f), Pic("♟️", 90, 10, 180).Turns(95, 1.2f, .4f).Moves(180, -30, 1.2f, .4f).Sounds("fx:bounce", 1.2f))),
        ([("grandma", "I have tea for everyone!"), ("fox", "And a small cup for the bird.")],
            Page(Place.Park, Friend("grandpa", -690, holds: "🍵"), Friend("grandma", -320, holds: "🍵"), ChessTable(130), Pic("🐦", 30, 5, 170), Pic("🍵", 190, -15, 120).Comes(2.2f), Friend("fox", 590, holds: "🍵"))))
        .Speaks("🐦", with: "mouse");

    public Node V2() => TellAndAsk(words);

    public Node V3() => NameThem(words);

    public Node V4() => TalkAndAsk(
    [
        ("grandpa", "Do you like tea, Panda?", "🍵"),
        ("panda", "Yes, I do! Tea and cake, please.", "🍰"),
        ("grandpa", "And do you like chess?", "♟️"),
        ("panda", "No, I don't! I like swans.", "🦢"),
        ("grandpa", "Look, there is a swan! It likes your cake!", "😮"),
    ],
    [("tea", "🍵"), ("swan", "🦢"), ("chess", "♟️")],
        ("What does Panda drink?", "tea", "Yes! Panda likes tea."),
        ("Panda doesn't like it. What is it?", "chess", "You are right! He doesn't like chess."),
        ("Who likes Panda's cake?", "swan", "Yes! Bye-bye, cake!"));

    public Node V5() => FindAll([new("fan", "🪭", "", "Find all the fans."), new("swan", "🦢", "", "Find all the swans."), new("cup", "🍵", "", "Find all the cups of tea."), new("bird", "🐦", "", "Find all the little birds.")], Place.Park);

    public Node V6() => ReadTheCard(words);

    public Node V7() => ShadowsAndQuestions(
    [
        new("fan", "🪭", "The fan is for Grandma.", "What is for Grandma?"), new("swan", "🦢", "The swan is in the water.", "Who is in the water?"), new("bird", "🐦", "The bird plays chess.", "Who plays chess?"),
    ]);

    public Node V8()
    {
        const string line = "What a nice morning in the park! Listen, and tap the right card.";
        return Closing(FindSeveral(new C2_L18_V8 { start_str = line, start_clip = Spoken(line) },
            [("swan", "🦢"), ("chess", "♟️"), ("tea", "🍵"), ("bird", "🐦"), ("fan", "🪭"), ("park", "⛲"), ("grandpa", "👴🏻"), ("fox", "🦊")],
            ("It's a swan. Where is it?", "swan"), ("I have tea for Grandpa. Find it.", "tea"), ("Good morning, Grandpa! Where are you?", "grandpa"), ("Do you like chess? Tap it.", "chess"), ("I'm so hot! Find my fan.", "fan"),
            ("Let's go to the park. Where is it?", "park"), ("Who plays chess with Fox, and wins?", "bird"), ("It's white, and it swims. What is it?", "swan"), ("Who says: Oh no, the little bird wins?", "fox"), ("What is in the cup?", "tea")));
    }
}
