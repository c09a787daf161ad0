/*
 * Holds the lesson's cover, places, hosts and words, and builds a story in six pages, a telling
 * with questions, a dialogue by night and a theatre quiz that ends with a cake. Princess draws the
 * girl in her purple dress for all of these scenes that place her directly, while the dialogue
 * names her in its script and is dressed afterwards. Paint registers pictures under names which
 * the word list and the script ask for later; as a module initializer it has run by then. The
 * scenes share these names and colours, but no changing state.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Wind in the castle! The dragon catches what flies out of the window.</summary>
public sealed partial class C3_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The princess and the dragon", "🐉");

    /// <summary>
    /// Eight places, as many as there are Hosts. Both lists go by position, so an entry put into
    /// one needs its partner in the other.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Theatre,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Theatre,
    ];

    public override string[] Hosts => ["pip", "pip", "zarir", "mouse", "owl", "fox", "rabbit", "pip"];

    /// <summary>
    /// The girl is known by this string wherever she speaks, and actors are looked up by it, so use
    /// the constant and never a second spelling.
    /// </summary>
    const string girl = "👧🏻", picture = "princess of the castle", queen = "queen of the castle";

    /// <summary>
    /// Without a crown she wears null, which lets a scene show the crown as a picture of its own
    /// while it flies or is handed over. The colour is repeated in V6 and in Paint, and a quiz
    /// question calls the dress purple, so change them together.
    /// </summary>
    static Node Princess(float x,
        Pose pose = Pose.Stand, float size = 1, Sprite? holds = null,
        bool crowned = true, float y = Ground) => Friend(girl, x, pose, size, y, holds, crowned ? "👑" : null).Dressed("#9B7BE0");

    /// <summary>
    /// Times within a page are chained by hand. When the dragon catches, the crown moves from .3 to
    /// 1.3 seconds, the ring from 1.3 to 2.3 and the wand from 2.3 to 3.3, with a pop at each
    /// arrival. When he gives the crown back, it reaches her head at 3.6 (2.8 + .8); just then the
    /// bareheaded princess is exchanged for the crowned one, and the loose crown stays until 3.7 to
    /// cover the change. Shift one number and those after it must follow.
    /// </summary>
    public Node V1() => Story(
        ([(girl, "I'm a princess. This is my castle."), (girl, "I have a crown, a ring and a wand.")],
            Page(Place.Castle, Princess(0, Pose.Wave, 1.25f), Big("💍", -520, 150, 220).Comes(4), Big("🪄", 520, 150, 220).Comes(4.8f))),
        ([(girl, "Oh no! The wind! My crown!")],
            Page(Place.Castle,
                Big("💨", -900, 200, 330).Moves(-350, 260, .2f, 1).Sounds("fx:whoosh", .2f),
                Princess(-60, Pose.Head, 1.2f, crowned: false),
                Pic("👑", -50, 260, 190).Moves(1150, 400, 1, 2.2f).Turns(-360, 1, 2.2f),
                Pic("💍", 120, 0, 120).Moves(1150, 200, 1.4f, 2.2f).Turns(-360, 1.4f, 2.2f),
                Pic("🪄", 60, -120, 160).Moves(1150, 20, 1.8f, 2.2f).Turns(-360, 1.8f, 2.2f))),
        ([(girl, "Help! Who can catch my crown?"), ("🐉", "I can catch it! I can fly.")],
            Page(Place.Mountains,
                Figure("🏰", -560, -20, 560),
                Princess(-150, Pose.Head, .9f, crowned: false),
                Pic("👑", 40, 390, 180).Turns(40, 0, 3),
                Pic("💍", 190, 190, 150),
                Pic("🪄", 330, 400, 180),
                Friend("🐉", 1250, Pose.Fly, y: -240).Moves(600, -240, 3, 1.6f))),
        ([("🐉", "One, two, three! I have the crown, the ring and the wand.")],
            Page(Place.Mountains,
                Friend("🐉", 260, Pose.Fly, 1.3f, -260),
                Pic("👑", -1100, 380, 170).Moves(90, 330, .3f, 1).Sounds("fx:pop", 1.3f),
                Pic("💍", -1100, 200, 130).Moves(-90, 60, 1.3f, 1).Sounds("fx:pop", 2.3f),
                Pic("🪄", -1100, 0, 170).Moves(60, -180, 2.3f, 1).Sounds("fx:pop", 3.3f))),
        ([(girl, "Where is my crown?"), ("🐉", "Here it is. Here you are, princess!")],
            Page(Place.Castle,
                Princess(-420, Pose.Think, 1.1f, crowned: false).Leaves(3.6f),
                Princess(-420, Pose.Cheer, 1.1f).Appears(3.6f),
                Friend("🐉", 430, size: 1.15f),
                Pic("👑", 270, -80, 160).Moves(-410, 250, 2.8f, .8f).Leaves(3.7f))),
        ([(girl, "Thank you, dragon! Do you like cake?"), ("🐉", "I love cake!")],
            Page(Place.Party,
                new Confetti(),
                Princess(-480, Pose.Cheer, 1.1f),
                Big("🎂", -20, -150, 330),
                Friend("🐉", 480, Pose.Sit, 1.2f).Does(Pose.Cheer, 3),
                Big("💛", 400, 330, 170).Comes(3))))
        .Speaks(girl, with: "mei").Speaks("🐉", with: "bear");

    /// <summary>
    /// After name and picture come the sentence that tells the word and a question which that
    /// sentence answers.
    /// </summary>
    static readonly Word[] words =
    [
        new("princess", picture, "The princess lives in the castle.", "Who lives in the castle?"),
        new("dragon", "🐉", "The dragon is green, and it can fly.", "Who is green, and can fly?"),
        new("crown", "👑", "The crown is for her head.", "What is for her head?"),
        new("ring", "💍", "The ring is for her finger.", "What is for her finger?"),
        new("wand", "🪄", "One, two, three! The wand can do magic.", "What can do magic?"),
    ];

    /// <summary>
    /// The order differs from the table: the dragon is asked first but stands second there. What
    /// joins a question to its word is the name, so both spellings must agree.
    /// </summary>
    public Node V3() => TellAndAsk(words.Asking(
        ("dragon", "Who can fly without a plane?"),
        ("wand", "Zarir waves it. What is it?"),
        ("crown", "A hat of gold! What is it?"),
        ("princess", "She dances in the castle. Who is she?"),
        ("ring", "It's too small for a head. What is it?")), Telling.Hat);

    /// <summary>
    /// The script is built first, then the girl is dressed, and last of all the whole scene is
    /// turned to night.
    /// </summary>
    public Node V6()
    {
        // Directions are plain text that the compiler can't check: who and how, then the words
        // spoken, then what the others do. Places carry over from line to line. The fox stands at
        // 180 from the second line on, so the cream at 178 and the strawberry at 170 land on him
        // in the last; move him and they have to move too.
        var talk = Dialogue(
            ($"{girl} wears 👑 worried at -450 -190",
                "Dragon, can you help me? Where is my ring?",
                "balcony at -450 -190 size 1.5, bush at 470 -215 size 1.15, fox kneels left at 520"),
            ("fox surprised stands at 180", "I'm not a dragon. I'm Fox!", $"{girl} surprised"),
            ($"{girl} points", "But you have a long tail.", "fox think"),
            ("fox effort jumps", "Yes, but I can't fly.", $"{girl} laughs"),
            ($"{girl} happy 🎂", "Can you catch a cake?", "fox hungry sitontheground"),
            ("fox hungry cheers stands", "A cake? I can catch it! Throw it!", $"{girl} happy 🎂"),
            ($"{girl} laughs throws", "Ha, ha! One, two, three!", "fox happy cheers, 💍 at -8 158 size .4, cream at 178 45 size .6, 🍓 at 170 255 size .3"))
            .Speaks(girl, with: "mei");
        // Her node exists only once the dialogue is built. First throws if the script no longer
        // has an actor of this name.
        talk.AllBelow<Actor>().First(a => a.Who == girl).Node.Dressed("#9B7BE0");
        // In the dark a tail is a tail.
        return talk.In(Mood.Night);
    }

    // A play in which everybody has a moment.
    public Node V8()
    {
        // Crown and ring lie on these, so each cushion has the x of its card: -340 and 450.
        static Node Cushion(float x) => Scenic.Box(x, -305, 190, 70, 34, "#F4586C", "#C93350");
        // Ten questions go to eight cards, since princess and dragon are each the answer twice; a
        // card is still needed after its first right answer. For that reason what moves also comes
        // home: the wind flies to 620, 330 and is back at -340, 300 after 1.8 seconds (1.1 + .7).
        // Change a card's place and the last Moves in its lambda must change as well.
        var quiz = Closing(new CardQuizPart().LooksFor(Place.Theatre, [Host(), Cushion(-340), Cushion(450)],
            [
                Playing("castle", "🏰",
                    170, 110, 620,
                    castle => castle.Grows(1.06f, 0, .3f),
                    Pic("✨", -110, 300, 250).Comes(.2f),
                    Pic("✨", 430, 330, 250).Comes(.5f)),
                Playing("wind", "💨",
                    -340, 300, 230,
                    wind => wind.Moves(620, 330, 0, 1).Moves(-340, 300, 1.1f, .7f).Sounds("fx:whoosh", 0),
                    Pic("🎩", -200, 200, 120).Moves(1100, 420, .1f, 1.2f).Turns(-500, .1f, 1.2f)),
                Playing("dragon", "🐉",
                    745, -80, 460,
                    dragon => dragon.Moves(700, 190, 0, .5f).Moves(745, -80, 1.3f, .5f),
                    Pic("🔥", 470, 250, 170).Comes(.5f).Leaves(1.3f)),
                Playing("queen", -65, -130, 230, 420,
                    Queen(-65),
                    Queen(-65, Pose.Clap).Bobs(0, 60, .1f).Bobs(0, 60, .8f)),
                Playing("princess", 250, -130, 230, 420,
                    Princess(250, Pose.Wave, .78f),
                    Princess(250, Pose.Dance, .78f).Bobs(0, 60, .1f).Bobs(0, 60, .8f)),
                Playing("crown", "👑",
                    -340, -215, 190,
                    crown => crown.Moves(-340, 40, 0, .4f).Turns(360, 0, .8f).Moves(-340, -215, .6f, .4f)),
                Playing("ring", "💍",
                    450, -215, 165,
                    ring => ring.Grows(1.5f, 0, .4f),
                    Pic("✨", 520, -120, 150).Comes(.3f)),
                Playing("wand", "🪄",
                    -270, 60, 220,
                    wand => wand.Turns(-40, 0, .25f).Turns(20, .25f, .25f).Turns(0, .5f, .25f),
                    Pic("🐇", -190, -290, 180).Comes(.6f)),
            ],
            ("She has a crown and a purple dress.", "princess"),
            ("It's gold, and it sits on your hair.", "crown"),
            ("Who catches things up in the sky?", "dragon"),
            ("Give me your hand! It's for your finger.", "ring"),
            ("Wave it three times. Magic!", "wand"),
            ("It has towers, a wall and a big door.", "castle"),
            ("You can't see it, but your hat flies away.", "wind"),
            ("q, q! Her dress is red.", "queen"),
            ("p, p! Dance for us, please!", "princess"),
            ("He has pink wings, and he is green.", "dragon")), Grows.Cake)
            .Ends("pip", "Thank you, dragon! Now blow!");
        // He has come to light the candles.
        quiz.Below<Growing>()!.Node.Add(Later(Group("dragon", 0, 0, 0, 0,
            new GrownPiece { Answer = GrownPiece.End },
            Pic("🐉", 235, 495, 260),
            Pic("🔥", 70, 500, 90))));
        // By now the dragon hangs below the Growing node, marked with GrownPiece.End. That node is
        // used without a test for null, so the cake must already be part of the quiz when he is
        // added.
        return quiz;
    }

    /// <summary>
    /// The quiz says that her dress is red, so this colour is part of a right answer.
    /// </summary>
    static Node Queen(float x, Pose pose = Pose.Stand) => Friend("mum", x, pose, .74f, wears: "👑").Dressed("#E5484D");

    /// <summary>
    /// The attribute demands a static method without parameters or result that the whole module can
    /// reach, so this signature has to stay.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Registered under the same constant that the word "princess" uses for its picture.
        Sprite.Paint(picture, () => [Friend(girl, 0, Pose.Wave, 1.02f, -290, wears: "👑").Dressed("#9B7BE0")]);
        Sprite.Paint(queen, () => [Friend("mum", 0, Pose.Stand, .78f, -290, wears: "👑").Dressed("#E5484D")]);
        Sprite.Paint("dragon over the wall", 512, () => Group("", 0, 0, 500, 500, Pic("🐉", 20, -130, 500)));
        // The bars are 34 wide and 62 apart, which leaves gaps of 28. They end at y 30 and the
        // rail begins at 18, so the rail is listed after them to cover their tops.
        Sprite.Paint("balcony", 512, () => Group("", 0, 0, 500, 500,
        [
            Scenic.Box(0, -60, 440, 200, 8, "#B9B0D6"),
            .. SideBySide(7, 62).Select(x => Scenic.Box(x, -50, 34, 160, 14, "#F1EDFB", "#D6CEEC")),
            Scenic.Box(0, 40, 490, 44, 16, "#FFFFFF", "#E2DBF3"),
            Scenic.Box(0, -160, 490, 50, 16, "#E9E3F7", "#C9C0E2"),
        ]));
        // Two long ovals make the drips: the body ends at -160, they at -195 and -245.
        Sprite.Paint("cream", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -10, 400, 300, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(-130, -110, 110, 170, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(90, -150, 90, 190, "#FFFFFF", "#FFF1DC"),
            Pic("🍓", 120, 60, 100)));
    }
}
