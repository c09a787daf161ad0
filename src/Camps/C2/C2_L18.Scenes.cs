/*
 * Defines the lesson about Grandpa in the park: its cover, places, hosts and words, and the pages
 * V2, V5, V7 and V8. The picture of the park is registered when the module loads, so the word list
 * can use it by name. V2 tells the words on painted pages, V5 asks for several things of one kind,
 * V7 shows shadows and then asks about them, and V8 closes with riddles about the whole park. In
 * V5 and V8 an answer reaches its thing by name, so names and answers must be changed together.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandpa meets his friends in the park, and Fox plays chess.</summary>
public sealed partial class C2_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("In the park with Grandpa", "♟️");

    /// <summary>
    /// Entries have no key, so position is what tells them apart: Park stands here four times.
    /// Hosts has eight entries as well, so keep the two lists equally long.
    /// </summary>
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

    public override string[] Hosts => ["grandpa", "mei", "jun", "panda", "pip", "owl", "fox", "mei"];

    /// <summary>
    /// A row is the key, the picture, a sentence and a question which that picture answers. The
    /// order counts, because V2 lists its painted pages in the same one.
    /// </summary>
    static readonly Word[] words =
    [
        new("park", "our park", "This is our park.", "Where do we meet our friends?"),
        new("chess", "chessboard", "Grandpa likes chess.", "What does Grandpa play?"),
        new("fan", "🪭", "I'm hot! I have a fan.", "It's so hot! What do I need?"),
        new("tea", "🍵", "I have tea for Grandpa.", "What is in the cup?"),
        new("swan", "🦢", "It's a swan.", "Who is white and swims?"),
    ];

    /// <summary>
    /// The runtime calls this before other code of the module is used, so nobody has to call it.
    /// For that it must stay static, without parameters or result, and reachable within the
    /// assembly. The sky is 600 wide in a view of 590, so it runs 5 over on each side and leaves no
    /// gap at the rounded mask.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("our park", () =>
    [
        Group("view", 0, 0, 590, 590,
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -330, 1100, 560, "#9BE07F", "#5FB551"),
            Cut("M -90 300 Q -60 120 60 60 Q 130 20 90 -40 L 130 -40 Q 200 30 130 110 Q 80 170 110 300 Z", 10, "#F7E0AE", "#E5C07D"),
            Pic("🌳", -170, 60, 330),
            Pic("🌳", 210, 100, 250),
            Pic("bench", -150, -150, 280)),
    ]);

    /// <summary>
    /// The x is the table's middle. V8 passes 80, so the table reaches from -180 to 340 and has
    /// room for the bird at -100, the board at 75 and the tea at 255.
    /// </summary>
    static Node ChessTable(float x = 0) => Table(x, Ground - 10, 520, 270);

    /// <summary>
    /// The five pages carry no key and must stay in the order of words: park, chess, fan, tea,
    /// swan. Moving a word without its page would tell a sentence over the wrong picture.
    /// </summary>
    public Node V2() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Park,
            Together("fox", Pose.Hug, "grandpa", 70, .78f)),
        Page(Place.Park,
            Friend("grandpa", -90, Pose.Think, .78f).FacingRight(),
            Table(230, Ground, 280, 170),
            Pic("chessboard", 230, -95, 230)),
        Page(Place.Park,
            Friend("grandma", 60, Pose.Hold, .8f).Feels(Feeling.Content),
            Pic("🪭", 60, -170, 260).Wobbles(14, .2f).Wobbles(14, .9f)),
        Page(Place.Park,
            Friend("grandpa", 60, Pose.Drink, .8f, holds: "🍵")),
        Page(Place.River,
            Pic("🦢", 700, -170, 430).Moves(90, -150, 0, 1.4f)));

    // Swans dive in the pond, birds fly out of their trees, and whoever gets a fan or a cup is there at once.
    public Node V5()
    {
        // The last two numbers of a turn are its start and its length. The swan tips over from .1
        // to .4, the splash comes at .3 while it is still tipping, and it is upright again at 1.3,
        // just after the splash has left.
        static Node Dives(float x, float y) => Spot("swan", x, y, 200, 190,
            Pic("🦢", x, y, 190),
            Pic("🦢", x, y, 190).Turns(-75, .1f, .3f).Turns(0, 1, .3f),
            Pic("💦", x - 60, y + 60, 120).Comes(.3f).Leaves(1.2f));
        // The bird flies off first, from .1 to .5, and its note follows at .9, up and to the right
        // of where it sat.
        static Node Sings(float x, float y) => Spot("bird", x, y, 160, 160,
            Pic("🐦", x, y, 150),
            Pic("🐦", x, y, 150).Bobs(-70, 90, .1f, .4f),
            Pic("🎵", x + 70, y + 90, 90).Comes(.9f));
        // The thing lies there alone until it is found; then a person comes at once, holding that
        // same thing. The person is put 85 lower than the thing, so that the hands are near where
        // it was.
        static Node For(string who, string name, Sprite thing, Pose pose, float x, float y) => Spot(name, x, y, 170, 170,
            Pic(thing, x, y, 155),
            Friend(who, x, pose, .42f, y - 85, holds: thing).Feels(Feeling.Content).Comes(0));
        // Twelve things share four names, three to a name, and that sharing is what lets one
        // answer stand for a whole set. A fourth thing with the name "fan" would join the fan
        // question without any change there.
        Node[] things =
        [
            Dives(-660, -70), Dives(-440, -130), Dives(-220, -60),
            Sings(250, 250), Sings(470, 150), Sings(770, 270),
            For("grandma", "fan", "🪭", Pose.Hold, 110, -130),
            For("rabbit", "fan", "🪭", Pose.Hold, 560, -180),
            For("👴🏼", "fan", "🪭", Pose.Hold, 860, -150),
            For("fox", "cup", "🍵", Pose.Drink, -820, -255),
            For("panda", "cup", "🍵", Pose.Drink, -40, -260),
            For("jun", "cup", "🍵", Pose.Drink, 340, -260),
        ];
        // The array of things is used three times: as the part's items, for the cards and as the
        // scene's last children. So what is judged is what is seen, and the things lie over the
        // trees and the pond.
        return On(Place.Park, Scene(
            new MultiSelectPart
            {
                itemlist = things,
                items = [.. things.Select(t => new Card { _identifier = t.Name })],
                problems =
                [
                    Ask("Look at the water! Find all the swans.", "swan"),
                    Ask("It's so hot! Find all the fans.", "fan"),
                    Ask("Peep, peep! Find all the little birds.", "bird"),
                    Ask("Everybody wants tea! Find all the cups.", "cup"),
                ],
            },
            [
                Pic("🌳", 360, 110, 620),
                Pic("🌳", 780, 120, 560),
                Named("pond", Oval(-440, -150, 860, 260, "#F3DFB0")),
                Oval(-440, -145, 820, 225, "#7FD0FF", "#3D9BFF"),
                .. things,
            ]));
    }

    /// <summary>
    /// Bird isn't in the word list, so this page brings its own three entries instead of using
    /// words.
    /// </summary>
    public Node V7()
    {
        // The result has two children that are dressed separately: 0 is the shadow play and 1 the
        // questions. The three views given to child 1 follow the entries by position: fan, swan,
        // bird.
        var scene = ShadowsAndQuestions(
        [
            new("fan", "🪭", "The fan is for Grandma.", "What is for Grandma?"),
            new("swan", "🦢", "The swan is in the water.", "Who is in the water?"),
            new("bird", "🐦", "The bird plays chess.", "Who plays chess?"),
        ]);
        // The questions are about what is seen then.
        scene.Children[1].ToldOn(
            // Fox blows her hair about.
            View(new(Place.Hills, Mood.Evening), 1.4f, -200, 40,
                Friend("grandma", 360, Pose.SitOnTheGround, 1.35f, -360).Feels(Feeling.Tired).Feels(Feeling.Content, 1.2f).Wobbles(5, 1.4f),
                Friend("fox", -560, Pose.Hold, 1.2f, -400).FacingRight().Feels(Feeling.Effort),
                Pic("🪭", -300, -90, 480).Floating().Wobbles(16, .4f).Wobbles(16, 1.2f).Wobbles(16, 2),
                Pic("💨", 20, 120, 230).Mirrored().Comes(.8f)),
            View(new(Place.River, Mood.Night), 1.4f, 0, 330,
                Pic("🌕", -560, 250, 300).Floating(),
                Flat("water", 0, -330, 2000, 560, "#3D6FC4"),
                Pic("🦢", 700, -40, 700).Floating().Moves(150, -40, 0, 3),
                Near("reeds", -790, -270, 640),
                Near("reeds", 860, -330, 560)),
            InThePark(Mood.Night, 1.7f, 200,
                Friend("fox", 560, Pose.Head, 1.35f, -480).Feels(Feeling.Effort),
                NearTable(),
                Pic("chessboard", 60, -50, 560).Floating(),
                Pic("🐦", -470, -100, 370).Floating().Bobs(0, 130, .4f).Bobs(0, 130, 1.3f)));
        // These make the stage of the shadow play. The sheet's middle is at 235 and it is 350
        // high, so its top is at 235 + 175 = 410, right on the bar. The pegs at -560 and 560 are
        // just inside its edges at -590 and 590.
        scene.Children[0].WithoutCards(
            Box(0, 410, 1300, 12, 4, "#B5754A"),
            Box(0, 235, 1180, 350, 30, "#FFFDF2", "#FFE9B0"),
            Box(-560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Box(560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Friend("grandpa", -760, Pose.Think, .85f),
            Friend("fox", 760, Pose.Clap, .85f));
        return scene;
    }

    // Everybody is in the park once more.
    public Node V8()
    {
        // The text shown and the clip spoken both come from this constant, so they can't drift
        // apart.
        const string line = "Good morning, park! Listen, and find them all!";
        // Things that appear both at rest and moving are made by functions, one call for each use,
        // so that animating one leaves the other as it was.
        static Node Bird() => Pic("🐦", -100, -5, 150);
        // The piece that falls from the board flies in two moves, up from .1 to .4 and down from
        // .4 to .8. Its turn runs from .1 to .8 and so lasts for the whole flight.
        static Node Chess() => Pic("chessboard", 75, 15, 230);
        static Node Tea() => Pic("🍵", 255, -5, 160);
        static Node Swan() => Pic("🦢", 815, -235, 260);
        // She is apart from her fan so that, once found, she can look content while the fan alone
        // wobbles. At rest the two are joined into one node.
        static Node Grandma() => Friend("grandma", 655, Pose.Hold, .66f, -215);
        static Node Fan() => Pic("🪭", 655, -60, 220);
        static Node Sign() => Panel("sign", -350, 265, 350, 140, "#3FAE6A", Text("PARK", 96, 0, 2, 330, 130, Color.White, weight: 800));
        // Ten riddles go to eight things, with swan and tea asked for twice. An answer must be the
        // name of one of the things in the second list; the first list is scenery and can't be an
        // answer.
        return Closing(new C2_L18_V8 { start_str = line, start_clip = Spoken(line) }.LooksFor(Place.Park,
            [
                Host(),
                Box(-350, -40, 26, 600, 10, "#A9704A", "#7F5033"),
                Pic("🌳", 740, 120, 680),
                Oval(810, -330, 420, 120, "#7FD0FF", "#3D9BFF"),
                ChessTable(80),
            ],
            [
                Playing("park", -350, 265, 350, 150, Sign(), Sign().Wobbles(6, .1f), Pic("🐦", -900, 500, 120).Moves(-420, 385, .1f, .7f)),
                Playing("grandpa", -350, -130, 240, 420,
                    Friend("grandpa", -350, Pose.Stand, .72f),
                    Friend("grandpa", -350, Pose.Wave, .72f).Does(Pose.Bow, 1)),
                Playing("fan", 655, -10, 210, 380,
                    AsOne(Grandma(), Fan()),
                    Grandma().Feels(Feeling.Content),
                    Fan().Wobbles(22, .1f).Wobbles(22, .8f),
                    Pic("💨", 520, 40, 130).Comes(.2f)),
                Playing("fox", 445, -140, 210, 400,
                    Friend("fox", 445, Pose.Stand, .7f).Feels(Feeling.Proud),
                    Friend("fox", 445, Pose.Cheer, .7f).Feels(Feeling.Proud).Does(Pose.Cry, .8f)),
                Playing("bird", -100, -5, 160, 160, Bird(), Bird().Loops(60)),
                // One of its men falls off.
                Playing("chess", 75, 15, 190, 200, Chess(),
                    Chess().Wobbles(6, .1f),
                    Pic("♟️", 90, 60, 110).Moves(180, 200, .1f, .3f).Moves(200, -290, .4f, .4f).Turns(200, .1f, .7f)),
                Playing("tea", 255, -5, 160, 160, Tea(), Tea().Wobbles(10, .1f), Pic("💦", 255, 110, 120).Comes(.2f)),
                Playing("swan", 815, -235, 260, 240, Swan(), Swan().Turns(-70, .1f, .3f).Turns(0, 1.1f, .3f), Pic("💦", 700, -200, 150).Comes(.3f)),
            ],
            ("It has a long neck. It likes cake!", "swan"),
            ("Careful, it's hot! Wait a little.", "tea"),
            ("My grandpa is here! Where is he?", "grandpa"),
            ("Do you like chess? Find it!", "chess"),
            ("Grandma opens it, and she isn't hot now.", "fan"),
            ("Where do we meet? Read the sign!", "park"),
            ("Peep! Who is so small, and wins?", "bird"),
            ("White wings on the water! It's a …", "swan"),
            ("Who says: I'm very good? Oh no!", "fox"),
            ("I have a full cup. What's in it?", "tea")), Grows.Ship);
    }
}
