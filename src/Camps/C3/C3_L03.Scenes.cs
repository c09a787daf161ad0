/*
 * Tells of a chick looking for its mother, in a story, a picture book, a song, a dialogue and
 * several games, each built by one method that returns a finished scene. Hen, SaysNo, Asks and
 * Family are the small acts these scenes share, timed in seconds so that one movement starts as
 * another ends. V6 leans on its part, which shows and hides the mothers while it runs; scene and
 * part must agree on their order.
 */
namespace Kestova.Camps;

/// <summary>A chick comes out of its egg, and there is no mum.</summary>
public sealed class C3_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where's my mum?", "🐣");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.Forest, Place.Hills, Place.Farm, Place.Meadow];

    public override string[] Hosts => ["pip", "mum", "pip", "owl", "mouse", "fox", "bear", "grandma"];

    /// <summary>
    /// These are picture names and answer names at once: V6 uses them as sprites and as the baby
    /// each mother asks for, which must match the names given to AskThem. The chick has no
    /// constant, since its picture isn't called by its name.
    /// </summary>
    const string calf = "calf", kitten = "kitten", puppy = "puppy", lamb = "lamb";

    /// <summary>Hen wears a red dress, so that nobody takes her for her chick.</summary>
    static Node Hen(float x, float size = 500) => Figure("hen in a dress", x, Ground + size * .5f - 10, size);

    // No, it's somebody else: the head is shaken.
    static Node SaysNo(Node who, float at) => who.Turns(5, at, .25f).Turns(-5, at + .25f, .3f).Turns(5, at + .55f, .3f).Turns(0, at + .85f, .25f);

    // Everybody tells the little one who they are.
    static Node Asks(Place place, Sprite who, string says, Sprite baby) => Page(place,
        Big("🐥", -1150, -235, 230).Moves(-430, -235, .2f, 1.6f).Moves(-430, -150, 1.9f, .25f).Moves(-430, -235, 2.15f, .25f),
        SaysNo(Figure(who, 230, -70, 560), 3),
        Says(says, 330, 330, 460).Comes(2.6f),
        Pic(baby, 760, -240, 240).Comes(4.4f));

    /// <summary>
    /// The hatching hangs on 1.6: egg gone, chick there and pop heard at the same moment. In Asks
    /// the chick arrives at 1.8 and hops until 2.4, the answer appears at 2.6, the head shakes from
    /// 3 to 4.1, and the right baby shows at 4.4. Hen works out her height from Ground, but the
    /// walk ends at a fixed -105; at size 500 this has to equal Ground + 240, or she would climb or
    /// sink on her way.
    /// </summary>
    public Node V1() => Story(
        ([("mouse", "Knock, knock! Hello! Here I am!"), ("mouse", "Oh! Where is my mum?")],
            Page(Place.Farm,
                Figure("🪺", 0, -190, 470),
                Figure("🥚", 0, -70, 260).Turns(12, .5f, .2f).Turns(-12, .8f, .3f).Turns(0, 1.1f, .2f).Leaves(1.6f),
                Big("🐣", 0, -50, 300).Comes(1.6f).Sounds("fx:pop", 1.6f).Turns(14, 3.6f, .5f).Turns(-14, 4.4f, .7f).Turns(0, 5.4f, .4f))),
        ([("mouse", "Are you my mum?"), ("bear", "Moo! No, I'm a cow. My baby is a calf.")], Asks(Place.Meadow, "🐄", "Moo!", calf)),
        ([("mouse", "Are you my mum?"), ("rabbit", "Meow! No, I'm a cat. My baby is a kitten.")], Asks(Place.Garden, "🐈", "Meow!", kitten)),
        ([("mouse", "Are you my mum? You are yellow, too!"), ("pip", "No, little chick. I'm Pip. Listen! Who is that?")],
            Page(Place.Hills,
                Figure("🐥", -300, -235, 230).Moves(-60, -235, .3f, 1).Turns(-12, 1.3f, .3f).Turns(0, 3.4f, .3f),
                Friend("pip", 230, Pose.Stand, 1.2f).Feels(Feeling.Surprised).Does(Pose.Listen, 4).Feels(Feeling.Happy, 4),
                Says("Cluck, cluck!", 560, 350, 560).Comes(5))),
        ([("grandma", "Cluck, cluck! Where is my little chick?"), ("mouse", "Mum! Here I am!")],
            Page(Place.Farm,
                Hen(1250).Moves(340, -105, .2f, 2).Turns(6, 4, .3f),
                Figure("🐥", -420, -235, 230).Moves(130, -235, 3, 1).Turns(-10, 4, .3f),
                Big("💛", 130, 60, 200).Comes(4.2f),
                Friend("pip", -740, Pose.Clap, .8f))));

    // The little one runs to its mother, and leans on her.
    static Node Family(Place place, Node mother, Sprite baby) => Page(place,
        mother.Turns(-4, 2, .4f),
        Figure(baby, 1200, -215, 290).Moves(130, -215, .3f, 1.5f).Turns(14, 1.8f, .4f),
        Big("💛", 130, 70, 150).Comes(2.4f));

    /// <summary>
    /// In Family the baby stops at 130 after 1.8 seconds and leans over at once, the mother bends
    /// from 2, and the heart follows at 2.4. The mothers' scales differ because their pictures do;
    /// each must leave x 130 free for the baby. The nest has no mother to lean on, so it gets its
    /// own page.
    /// </summary>
    public Node V2() => Story(
        ("The cow is big. Her calf is small.", Family(Place.Farm, Friend("🐄", -280, size: .98f), calf)),
        ("The sheep is big. Her lamb is small.", Family(Place.Hills, Friend("🐑", -280, size: 1.4f), lamb)),
        ("The cat is big. Her kitten is small.", Family(Place.LivingRoom, Friend("🐈", -280, Pose.Sit, 1.8f), kitten)),
        ("The dog is big. Her puppy is small.", Family(Place.Park, Friend("🐕", -280, Pose.Sit, 1.6f), puppy)),
        ("The hen is big. Her chick is small.", Family(Place.Farm, Hen(-190, 620), "🐥")),
        ("I can see a nest. Little birds are in it.",
            Page(Place.Forest,
                Figure("🪺", 0, -100, 560),
                Figure("🐤", -120, 100, 190).Moves(-120, 140, 2, .2f).Moves(-120, 100, 2.2f, .2f),
                Figure("🐤", 90, 110, 190).Moves(90, 150, 2.3f, .2f).Moves(90, 110, 2.5f, .2f),
                Figure("🐦", 1200, 300, 260).Moves(430, 230, .5f, 2))));

    /// <summary>
    /// Movements wait for each other within a line: the chick reaches the cow at 1.2 before she
    /// shakes her head at 2, and the cat walks off at 2.2. In the last line Hen stops rocking at
    /// 1.5, the chick runs from 1.6 to 3, and the heart comes just then.
    /// </summary>
    public Node V3() => Song(new C3_L03_V3(), "pip", "hopscotch",
        ("Where is my mum? Where can she be?",
            Page(Place.Farm, Figure("🐥", 0, -110, 460).Turns(12, .3f, .6f).Turns(-12, 1.2f, .8f).Turns(0, 2.4f, .5f))),
        ("Are you my mum? No, moo, not me!",
            Page(Place.Meadow, Figure("🐥", -480, -200, 280).Moves(-280, -200, .2f, 1), SaysNo(Figure("🐄", 260, -50, 560), 2))),
        ("Are you my mum? Meow, not me!",
            Page(Place.Garden, Figure("🐥", -480, -200, 280).Moves(-280, -200, .2f, 1), Figure("🐈", 260, -50, 520).Moves(1250, -50, 2.2f, 2))),
        ("Cluck, cluck, little chick, come to me!",
            Page(Place.Farm,
                Hen(290, 580).Turns(-6, .6f, .3f).Turns(6, .9f, .3f).Turns(0, 1.2f, .3f),
                Figure("🐥", -640, -235, 250).Moves(110, -235, 1.6f, 1.4f),
                Big("💛", -60, 200, 200).Comes(3))));

    /// <summary>
    /// The third text moves the things on stage, and they stay for the following lines. So the cat
    /// that comes in with "Is she a cat?" must be sent out to -1250 in the next line, and the ball
    /// placed at -60 can later roll to -230. A line without it leaves the stage as it is.
    /// </summary>
    public Node V4() => Dialogue(
        ("owl surprised pointup", "Hello! Who is that in my tree?", "🌳 at 330 -90 size 1.7, 🐶 at 330 -120 size .5"),
        ("🐶 scared", "It's me, a puppy. Where is my mum?", "🐶 up 250"),
        ("owl points", "Is she a cat?", "🐈 at -120 -280 size .6"),
        ("🐶 angry", "No! She can say woof.", "🐈 at -1250 -280"),
        ("owl think", "Is she big or small?"),
        ("🐶 happy cheers", "She is very big, and she has a red ball.", "🔴 at -60 -345 size .3"),
        ("owl happy points", "Look down! Here she is!", "🔴 at -230 -345 turns 360, 🐕 at 40 -230 size 1.05"),
        ("🐶 shouts", "Mum! I can climb up, but I can't climb down!", "🐶 at 60 -130, 🐕 turns 5, owl laughs"))
        .Speaks("🐶", with: "mouse");

    /// <summary>
    /// The capital stands between two small letters, and upper and lower case are different letters
    /// to trace here.
    /// </summary>
    public Node V5() => Tracing(
        ("n", new("nest", "🪺", "n, n, nest!", "")),
        ("N", new("nose", "👃", "n, n, nose!", "")),
        ("n", new("nut", "🌰", "n, n, nut!", "")));

    // Their mothers come one after the other, and each asks for her own.
    static readonly (string Mother, Sprite Picture, string Line, string Baby)[] mothers =
    [
        ("sheep", "🐑", "Baa! Where is my lamb?", lamb),
        ("dog", "🐕", "Woof! Where is my puppy?", puppy),
        ("hen", "🐔", "Cluck! Where is my chick?", "chick"),
        ("cow", "🐄", "Moo! Where is my calf?", calf),
        ("cat", "🐈", "Meow! Where is my kitten?", kitten),
    ];

    /// <summary>
    /// The table above gives the order of the questions, and the part finds the mother by the
    /// question's number. Both the mothers and the problems are therefore made from that one table,
    /// while the babies may stand in any order.
    /// </summary>
    public Node V6()
    {
        // Left of the sign is the part's own array, right of it the table. Each mother is wrapped
        // in a group because the part shows the group but walks its first child away; put nothing
        // before her in it.
        var part = new C3_L03_V6 { mothers = [.. mothers.Select(m => Later(Group("mother", 0, 0, 0, 0, Comes(m.Mother, m.Picture))))] };
        // By hands this part to AskThem. Its problems and items are changed only afterwards, since
        // they belong to the scene built here.
        var scene = By(part, () => AskThem(Place.Hills,
        [
            ("calf", calf, "Moo! Here I am, Mum!", "No! I'm a calf. Moo!"),
            ("kitten", kitten, "Meow! Here I am, Mum!", "No! I'm a kitten. Meow!"),
            ("lamb", lamb, "Baa! Here I am, Mum!", "No! I'm a lamb. Baa!"),
            ("puppy", puppy, "Woof! Here I am, Mum!", "No! I'm a puppy. Woof!"),
            ("chick", "🐥", "Cheep! Here I am, Mum!", "No! I'm a chick. Cheep!"),
        ]));
        // Replaces the questions with those of the mothers. Each answer must be the name of one of
        // the five babies, such as lamb for the sheep.
        part.problems = [.. mothers.Select(m => m.Mother.Asks(m.Line, m.Baby))];
        // Spreads the babies from x -190 to 810 in steps of 250, alternately at -110 and -240; the
        // last, the chick, is made smaller. The part remembers this place when a baby is found and
        // sends it back there, except after the last question.
        foreach (var (i, baby) in part.itemObjs.Index()) (baby.Position, baby.Zoom) = (new(-190 + i * 250, i % 2 == 0 ? -110 : -240), i == 4 ? .85f : 1.1f);
        // Put in front of the other children, so that the babies are drawn over them. This
        // reverses the mothers within the scene, which does no harm, as the part uses its own
        // array.
        foreach (var mother in part.mothers) scene.Add(mother, 0);
        return scene;

        // All come in from -1300 and stop at -610, left of the baby, which walks to -210. Hen
        // needs her own case for her dress and for a height worked out from Ground.
        static Node Comes(string name, Sprite picture) => name == "hen"
            ? Hen(-1300).Moves(-610, -105, .1f, 1)
            : Pic(picture, -1300, -90, 520).Moves(-610, -90, .1f, 1);
    }

    // Each little one does on the farm what its sentence says.
    public Node V7() => ReadTheCard(
        [
            (new("chick", "🐥", "The chick was in an egg.", ""), Pic("🐣", -350, -230, 230)),
            (new("lamb", lamb, "The lamb jumps over the flowers.", ""), Pic(lamb, -100, -120, 260)),
            (new("puppy", puppy, "The puppy runs after his tail.", ""), Pic(puppy, 610, -230, 250).Turned(-14)),
            (new("calf", calf, "The calf drinks a lot of milk.", ""), Pic(calf, 150, -205, 280)),
            (new("nest", "🪺", "The nest is high up in a tree.", ""), Pic("🪺", 830, 10, 200)),
            (new("kitten", kitten, "The kitten plays with a ball.", ""), Pic(kitten, 390, -235, 240)),
        ],
        Pic("🌳", 830, -100, 460),
        Pic("🌼", -160, -300, 110),
        Pic("🌷", -60, -305, 110));

    // All little ones are out. Whoever is found gets a visit from Mum.
    public Node V8()
    {
        // Places everything relative to the baby, so a spot is moved by changing x and y alone.
        // For the lamb at (-320, 20) Mum comes from x 100 to -130 at height 80. The baby starts to
        // hop at .5, when she has arrived, and the heart follows at .6.
        static Node Little(string name, Sprite picture, float x, float y, float size, Sprite mum) => Playing(name,
            picture, x, y, size,
            baby => baby.Bobs(0, 50, .5f).Bobs(0, 50, 1.2f),
            Pic(mum, x + 420, y + 60, 400).Moves(x + 190, y + 60, 0, .5f),
            Pic("💛", x + 40, y + 210, 130).Comes(.6f));
        // Eight spots serve ten questions: calf and puppy are asked for twice, so they must still
        // be there after the first time. Each answer has to be the name of a Little or Playing.
        // The egg is given twice, once lying still and once wobbling until .6, when it leaves and
        // the chick appears in its place. The part's FirstDrawn is 0, the lamb's place in the list
        // of questions.
        return Closing(new C3_L03_V8().LooksFor(Place.Farm, [Pic("🌳", 790, 110, 640), Host()],
            [
                Little("lamb", lamb, -320, 20, 250, "🐑"),
                Playing("hen", "hen in a dress",
                    330, 0, 300,
                    hen => hen.Wobbles(10, 0).Wobbles(10, .7f),
                    Pic("🐥", 150, -60, 130).Comes(.2f)),
                Playing("nest", "🪺",
                    770, 190, 250,
                    nest => nest,
                    Pic("🐥", 730, 270, 100).Comes(.1f),
                    Pic("🐥", 810, 270, 100).Comes(.3f)),
                Little("calf", calf, 20, -40, 250, "🐄"),
                Little("chick", "🐥", -330, -260, 180, "hen in a dress"),
                Little("kitten", kitten, 10, -255, 240, "🐈"),
                Little("puppy", puppy, 370, -255, 240, "🐕"),
                Playing("egg", 750, -260, 180, 200,
                    Pic("🥚", 750, -260, 180),
                    Pic("🥚", 750, -260, 180).Wobbles(14, 0).Leaves(.6f), Pic("🐣", 750, -250, 230).Appears(.6f)),
            ],
            ("My mum says baa. Who am I?", "lamb"),
            ("My mum gives you milk. Who am I?", "calf"),
            ("I want to catch a mouse one day. Who am I?", "kitten"),
            ("I'm little, and I run after balls. Woof!", "puppy"),
            ("I'm yellow, and I was in an egg. Who am I?", "chick"),
            ("It's a little bed in a tree. What is it?", "nest"),
            ("My mum is a big dog. Who am I?", "puppy"),
            ("I'm the cow's baby. Who am I?", "calf"),
            ("I have a red dress and a little chick. Who am I?", "hen"),
            ("It's brown and round. Somebody is knocking inside!", "egg")), Grows.Tree);
    }
}
