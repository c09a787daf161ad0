using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandpa meets his friends in the park, and Fox plays chess.</summary>
public sealed class C2_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("In the park with Grandpa", "♟️");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Garden,
        Place.River,
        Place.Park,
        Place.Park,
        Place.Meadow,
        Place.Hills,
        Place.Park,
    ];

    public override string[] Hosts => ["grandpa", "mei", "jun", "panda", "pip", "owl", "fox", "grandpa"];

    static readonly Word[] words =
    [
        new("park", "our park", "This is our park.", "Where do we meet our friends?"),
        new("chess", "chessboard", "Grandpa likes chess.", "What does Grandpa play?"),
        new("fan", "🪭", "I'm hot! I have a fan.", "It's so hot! What do I need?"),
        new("tea", "🍵", "I have tea for Grandpa.", "What is in the cup?"),
        new("swan", "🦢", "It's a swan.", "Who is white and swims?"),
    ];

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("our park", 512, () => Group("", 0, 0, 600, 600,
        Group("view", 0, 0, 590, 590,
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -330, 1100, 560, "#9BE07F", "#5FB551"),
            Cut("M -90 300 Q -60 120 60 60 Q 130 20 90 -40 L 130 -40 Q 200 30 130 110 Q 80 170 110 300 Z", 10, "#F7E0AE", "#E5C07D"),
            Pic("🌳", -170, 60, 330),
            Pic("🌳", 210, 100, 250),
            Pic("bench", -150, -150, 280))));

    static Node ChessTable(float x = 0) => Table(x, Ground - 10, 520, 270);

    public Node V1() => Story(
        ([("grandpa", "Good morning, park! Good morning, friends!"), ("grandma", "Good morning! Do you like my fan?")],
            Page(Place.Park,
                Friend("grandpa", -1150).Walks(-430).Does(Pose.Wave, 2),
                Friend("fox", -1480).Walks(-780).Does(Pose.Wave, 2.4f),
                Friend("grandma", 260, holds: "🪭"),
                Friend("👴🏼", 640, Pose.Clap))),
        ([("grandpa", "It's a swan! Good morning, swan!")],
            Page(Place.River,
                Friend("grandpa", -620, Pose.Wave).Does(Pose.Bow, 2.4f),
                Pic("🦢", 1150, -190, 380).Moves(120, -190, .3f, 3).Wobbles(14, 3.4f),
                Pic("🦢", 1500, -230, 190).Moves(460, -230, .3f, 3).Wobbles(14, 3.8f))),
        ([("grandpa", "Do you like chess, Fox?"), ("fox proud", "Yes, I do! I'm very good!")],
            Page(Place.Park,
                Friend("grandpa", -480, Pose.Point),
                Friend("fox", 460).Does(Pose.Cheer, 2).Feels(Feeling.Proud, 2),
                ChessTable(),
                Pic("chessboard", 0, 10, 270))),
        ([("🐦", "Peep! I like chess, too."), ("fox laughs", "A little bird? Ha, ha!")],
            Page(Place.Park,
                Friend("grandpa", -660, Pose.Think),
                Friend("fox", 460, Pose.Think).Does(Pose.Laugh, 2.2f),
                ChessTable(),
                Pic("chessboard", 60, 10, 270),
                Pic("🐦", -900, 500, 190).Moves(-180, 20, .2f, 1.3f).Bobs(new Vector2(-180, 20), 0, 60, 1.8f))),
        ([("🐦", "One, two, three … and I win!"), ("fox sad", "Oh no! The little bird wins!")],
            Page(Place.Park,
                Friend("grandpa", -660, Pose.Clap),
                // He thinks and thinks, and the bird hops once.
                Friend("fox", 460, Pose.Head).Feels(Feeling.Effort).Does(Pose.Cry, 3),
                ChessTable(),
                Pic("chessboard", 60, 10, 270),
                Pic("♟️", 110, 60, 120).Turns(95, 1.6f, .4f).Moves(300, -300, 1.6f, .6f).Sounds("fx:bounce", 1.6f),
                Pic("🐦", -180, 20, 190).Moves(-40, 230, 1, .3f).Moves(70, 110, 1.3f, .3f).Wobbles(12, 2.2f))),
        ([("grandma", "I have tea for everyone!"), ("fox", "And a small cup for the bird.")],
            Page(Place.Park,
                Friend("grandpa", -720, Pose.Drink, holds: "🍵"),
                Friend("grandma", -370, holds: "🍵"),
                ChessTable(130),
                // It takes a bath in it.
                Pic("🐦", -10, 15, 170).Moves(150, 240, 3, .4f).Moves(150, 75, 3.4f, .3f).Wobbles(14, 3.9f).Wobbles(14, 4.7f),
                Pic("🍵", 150, 0, 190).Comes(2.2f).Sounds("fx:splash", 3.7f),
                Pic("💦", 150, 170, 130).Comes(3.7f).Leaves(4.6f),
                Friend("fox", 600, holds: "🍵").Feels(Feeling.Laughs, 3.8f))))
        .Speaks("🐦", with: "mouse");

    public Node V2() => TellAndAsk(words, Telling.Photos);

    // The pictures hang on a line over the river, and the words come by boat.
    public Node V3() => NameThem(words, housed: false).Lying(Group("line and boats", 0, 0, 0, 0,
    [
        Box(0, 426, World.Width, 8, 4, "#B5754A"),
        .. SideBySide(5, 363).Select(x => Box(x, 424, 24, 60, 8, "#FFC93C", "#E8A52E")),
        .. SideBySide(5, 363).Select((x, i) => Cut("M -176 -40 H 176 L 130 50 H -130 Z", 18, hulls[i], hulls[i].Darker(.2f)).To(x, -292)),
    ]));

    static readonly Color[] hulls = ["#F2647A", "#3D9BFF", "#FFB52E", "#57C568", "#B67BFF"];

    public Node V4() => TalkAndAsk(
        [
            ("grandpa happy holds", "Do you like tea, Panda?", "🍵 at 40 20 size .55, chessboard at -150 10 size .6, 🍰 at 190 10 size .5"),
            ("panda yummy drinks 🍵", "Yes, I do! Tea and cake, please.", "🍵 goes"),
            ("grandpa points", "And do you like chess?", "chessboard at 10 30 size .8, panda stands"),
            ("panda yucky eats ♟️", "No, I don't! It isn't sweet!", "grandpa surprised"),
            ("grandpa surprised points", "Panda! Do swans like cake?", "🍰 at 350 10, 🦢 at 350 -60 size 1.3, panda surprised stands"),
        ],
        [("tea", "🍵"), ("swan", "🦢"), ("chess", "chessboard")],
        ("Panda's cup is empty. What does he drink?", "tea", "Yes! Five cups of tea!"),
        ("Ow! It's hard, and it isn't sweet.", "chess", "You are right! Don't eat it, Panda!"),
        ("Who has Panda's cake now?", "swan", "Yes! Bye-bye, cake!"))
        .Behind(Table(20, Ground, 560, 270));

    // Swans swim on the pond, birds sit in the trees, and fans and cups lie in the grass.
    public Node V5()
    {
        var scene = FindAll(
        [
            new("fan", "🪭", "", "It's so hot! Find all the fans."),
            new("swan", "🦢", "", "Look at the water! Find all the swans."),
            new("cup", "🍵", "", "Everybody wants tea! Find all the cups."),
            new("bird", "🐦", "", "Peep, peep! Find all the little birds."),
        ], Place.Park, onTheGround: true);
        Dictionary<string, Vector2[]> places = new()
        {
            ["swan"] = [new(-660, -70), new(-430, -130), new(-210, -60)],
            ["bird"] = [new(250, 250), new(470, 150), new(770, 270)],
            ["fan"] = [new(130, -120), new(520, -250), new(850, -190)],
            ["cup"] = [new(-820, -270), new(-40, -285), new(330, -270)],
        };
        foreach (var (name, places_) in places)
            foreach (var (thing, at) in scene.Get<MultiSelectPart>()!.itemlist.Where(t => t.Name == name).Zip(places_)) thing.Position = at;
        return scene.Lying(Group("pond and trees", 0, 0, 0, 0,
            Pic("🌳", 360, 110, 620),
            Pic("🌳", 780, 120, 560),
            Oval(-440, -150, 860, 260, "#F3DFB0"),
            Oval(-440, -145, 820, 225, "#7FD0FF", "#3D9BFF")));
    }

    // A landscape fills with all that a park has.
    public Node V6()
    {
        Word[] read = words.Saying(
            ("park", "We have a nice park."),
            ("chess", "The bird is good at chess."),
            ("fan", "Open the fan! It's so hot!"),
            ("tea", "Here you are! Hot tea for you."),
            ("swan", "The swan has a long white neck."));
        return ReadTheCard(
        [
            (read[0], Group("bench under a tree", -330, -130, 360, 420, Pic("🌳", 40, 40, 400), Pic("bench", -20, -120, 270))),
            (read[4], Big("🦢", 800, -230, 250)),
            (read[1], Group("bird at chess", 490, -245, 230, 230, Pic("chessboard", 0, 0, 230), Pic("🐦", -90, 90, 120))),
            (read[2], Friend("grandma", -20, Pose.Hold, .62f, holds: "🪭")),
            (read[3], Friend("jun", 210, Pose.Drink, .68f, holds: "🍵")),
        ],
            Oval(810, -330, 400, 130, "#7FD0FF", "#3D9BFF"));
    }

    public Node V7()
    {
        var scene = ShadowsAndQuestions(
        [
            new("fan", "🪭", "The fan is for Grandma.", "What is for Grandma?"),
            new("swan", "🦢", "The swan is in the water.", "Who is in the water?"),
            new("bird", "🐦", "The bird plays chess.", "Who plays chess?"),
        ]);
        // The questions are about what is seen then.
        scene.Children[1].ToldOn(
            Page(Place.Hills,
                Friend("grandma", 60, Pose.Hold, 1.25f, holds: "🪭").Feels(Feeling.Tired).Feels(Feeling.Content, 1.2f).Wobbles(5, 1.4f),
                Friend("fox", -620, Pose.Bow)),
            Page(Place.River,
                Friend("grandpa", -620, Pose.Wave),
                Pic("🦢", 620, -200, 470).Moves(170, -200, 0, 3)),
            Page(Place.Park,
                ChessTable(60),
                Pic("chessboard", 110, 10, 290),
                Pic("🐦", -130, 25, 200).Bobs(0, 130, .4f).Bobs(0, 130, 1.3f),
                Friend("fox", 560, Pose.Head).Feels(Feeling.Effort),
                Friend("grandpa", -620, Pose.Clap)));
        scene.Children[0].WithoutCards(
            Box(0, 410, 1300, 12, 4, "#B5754A"),
            Box(0, 235, 1180, 350, 30, "#FFFDF2", "#FFE9B0"),
            Box(-560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Box(560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Friend("grandpa", -760, Pose.Think, .85f),
            Friend("fox", 760, Pose.Clap, .85f));
        return scene;
    }

    public Node V8()
    {
        const string line = "Good morning, park! Listen, and find them all!";
        return Closing(StagedIn(Staging.Pond, () => FindSeveral(new C2_L18_V8 { start_str = line, start_clip = Spoken(line) },
            [
                ("swan", "🦢"), ("chess", "chessboard"), ("tea", "🍵"), ("bird", "🐦"),
                ("fan", "🪭"), ("park", "our park"), ("grandpa", "👴🏻"), ("fox", "🦊"),
            ],
            ("It has a long neck. It likes cake!", "swan"),
            ("Careful, it's hot! Wait a little.", "tea"),
            ("Mei's grandpa is here! Where is he?", "grandpa"),
            ("Do you like chess? Find it!", "chess"),
            ("Grandma opens it, and she isn't hot now.", "fan"),
            ("Let's sit under the trees! Where are we?", "park"),
            ("Peep! Who is so small, and wins?", "bird"),
            ("White wings on the water! It's a …", "swan"),
            ("Who says: I'm very good? Oh no!", "fox"),
            ("I have a full cup. What's in it?", "tea"))), Grows.Ship);
    }
}
