/*
 * Composes a lesson: its cover, words and phrases, and eight scenes, V1 to V8, whose pages show
 * what somebody did and often how it looked afterwards. Local tables hold the questions of V5, V7
 * and V8; their rows fill the fields of a part, which then works on nodes it finds by name or
 * child position, such as "ButtonPanel", "first" or "basket". Paint registers the drawn sprites
 * under constant names before a scene can ask for them. Small helpers such as Thief, Suspect and
 * She put figures and baskets on repeated spots, so that one picture can follow another without a
 * jump.
 */
using System.Text.RegularExpressions;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Everybody fills Grandpa's basket, and it stays empty: Rabbit sits in it and tidies up. Only the garlic is left for the pie.</summary>
public sealed class C8_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Grandpa's garden", "🧺");

    /// <summary>
    /// One place for each of V1 to V8, by position. The second, Farm, and the last, Park, are
    /// passed on again inside V2 and V8, so change them in both spots.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Farm,
        Place.Forest,
        Place.Market,
        Place.Kitchen,
        Place.Hills,
        Place.Garden,
        Place.Park,
    ];

    /// <summary>
    /// By position as well: the second, "grandpa", is also the one V2 hands to AskOnPages.
    /// </summary>
    public override string[] Hosts => ["grandpa", "grandpa", "mouse", "panda", "mum", "grandpa", "mei", "pip"];

    /// <summary>
    /// Plain strings that turn into a Sprite where one is expected. As constants they keep the
    /// picture of a taught word the same in the word list, the story and the games.
    /// </summary>
    const string Garlic = "🧄", Chestnut = "🌰";

    /// <summary>
    /// V3 names the same six words through Taught, in this order and without a picture of its own.
    /// Keep the spelling equal in both lists.
    /// </summary>
    public override Word[] Words =>
    [
        new("picked", Picked),
        new("found", Found),
        new("carried", Carried),
        new("dug", Dug),
        new("garlic", Garlic),
        new("chestnut", Chestnut),
    ];

    /// <summary>
    /// A phrase is either a bare sentence or a sentence together with a picture; both kinds turn
    /// into Phrase by themselves. The picture is a name in one string, with who, the pose and the
    /// thing held between slashes.
    /// </summary>
    public override Phrase[] Phrases => [("We picked the peaches.", "doing/mei/Pick/🍑"), "Who dug the potatoes?"];

    public override Phrase[] Tale => ["Everybody picked fruit, but the basket was never full.", "Then Grandpa found Rabbit at the bottom of it."];

    /// <summary>
    /// Names for the drawings in Paint. Some have hyphens for a reason: the directions in V5's talk
    /// separate their words by spaces, as in "muddy-prints at 330 -330 size 3", so a name used
    /// there has to be a single word. Those directions repeat the text of Prints and Potatoes
    /// literally, and a new name here must be written there, too.
    /// </summary>
    const string Found = "mouse finds a mushroom", Ears = "two white leaves", Guest = "rabbit from the sky", Cob = "ear of corn", Pumpkin = "pumpkin from the field", Potatoes = "armful-of-potatoes", Onions = "armful-of-onions", Prints = "muddy-prints";

    /// <summary>
    /// The pictures of three of the verbs in Words. The fourth, "found", has a drawing of its own
    /// in Paint, because it needs the mushroom beside the mouse.
    /// </summary>
    static readonly Sprite
        Picked = Doing("mei", Pose.Pick, "🍒"),
        Carried = Doing("bear", Pose.Carry, "🧺"),
        Dug = Doing("grandpa", Pose.Dig);

    /// <summary>
    /// The runtime runs this once, before other code of the module, and nothing in the class calls
    /// it. It works only on a static method without parameters that returns void and can be reached
    /// from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // A painter is a function, so the figures are put together when it is called and not here.
        // The numbers count from the middle of the drawing.
        Sprite.Paint(Found, () =>
        [
            Pic("brown-mushroom", -170, -140, 260),
            Friend("mouse", 110, Pose.Hold, 1.35f, -290, "🔎"),
        ]);
        // One heap, painted for two vegetables. Each turn of the loop has its own name and one, so
        // the potato painter keeps its potato although it may be called long after the loop has
        // ended. The six spots are three below, two above them and one on top, listed from the
        // bottom up so that the upper ones lie in front.
        foreach (var (name, one) in new[] { (Potatoes, "🥔"), (Onions, "🧅") }) Sprite.Paint(name, () =>
            [.. new[] { (-190, -90), (190, -90), (0, -110), (-110, 40), (110, 40), (0, 160) }.Select(at => Pic(one, at.Item1, at.Item2, 270))]);
        // From the door to whoever came in.
        Sprite.Paint(Prints, () => [.. Enumerable.Range(0, 5).SelectMany(i =>
        {
            // Five feet in a line, 115 apart, that step up and down in turn: foot 0 is at -230,
            // -35 and foot 1 at -115, 35. So they look like left and right.
            var (x, y) = (-230 + i * 115, i % 2 * 70 - 35);
            // The first oval is the sole and the other four are toes, given as offsets from the
            // foot's middle. Five feet of five ovals make 25 nodes.
            return new[] { (0, 0, 74, 40), (-36, 32, 24, 18), (-12, 42, 24, 18), (14, 42, 24, 18), (38, 32, 24, 18) }.Select(toe => Oval(x + toe.Item1, y + toe.Item2, toe.Item3, toe.Item4, "#8A5A3C", "#6B4329"));
        })]);
        // The stalk comes first so that the ribs cover its lower end. Then the ribs go from the
        // outside to the middle, each over the one before. They get shorter towards the sides: the
        // middle rib is 400 high, the one at 170 is 400 - 85 = 315 and sits 6.8 lower, which makes
        // the pumpkin round. Sorted from left to right, the ribs would overlap to one side.
        Sprite.Paint(Pumpkin, () =>
        [
            Flat("stalk", 20, 190, 56, 150, "#57A84B", 24).Turned(-12),
            .. new[] { -170f, 170, -90, 90, 0 }.Select(x => Oval(x, -40 - MathF.Abs(x) * .04f, 230, 400 - MathF.Abs(x) * .5f, "#FFAB4F", "#E0701F").Edged(5, "#D9681C")),
        ]);
        // The kernels start as a plain grid, and the filter gives it the shape of the cob: the
        // further a kernel is from height 40, the nearer to the middle it has to be. At height 100
        // the limit is 86.8, so one at x 80 stays; at 150 the limit is 75.8 and it is dropped. The
        // leaves come last because they wrap the lower part.
        Sprite.Paint(Cob, () =>
        [
            Oval(0, 40, 250, 520, "#FFE27A", "#E8A92C"),
            .. InRows(45, 5, 40, 50, 0, 50).Where(at => MathF.Abs(at.X) < 100 - MathF.Abs(at.Y - 40) * .22f).Select(at => Oval(at.X, at.Y, 40, 48, "#FFD84D", "#F0A81E").Edged(3, "#D98F1B")),
            Oval(-95, -120, 130, 380, "#8BCB5A", "#4E9A3C").Turned(14), Oval(95, -120, 130, 380, "#8BCB5A", "#4E9A3C").Turned(-14), Oval(0, -200, 150, 230, "#A4DA6E", "#5CA846"),
        ]);
        // The last thing to fall in V7: the rabbit, pointing up, with an umbrella above him.
        Sprite.Paint(Guest, () =>
        [
            Friend("rabbit", 50, Pose.PointUp, .85f, -295),
            Pic("☂️", -70, 160, 300),
        ]);
        // Two ears from two x values. Dividing by -7 gives the angles 10 and -10, so the pair is
        // symmetrical, and the pink pill follows the white one to lie on it. The f in -70f makes
        // the array one of floats; with whole numbers the division would be cut off for other
        // values of x.
        Sprite.Paint(Ears, 512, () => Group("", 0, 0, 600, 600, new[] { -70f, 70 }.SelectMany(x => new[]
        {
            Tilted(Pill("ear", x, 0, 100, 480, "#F4F1FA"), x / -7),
            Tilted(Pill("inside", x, 10, 46, 380, "#F7B6CC"), x / -7),
        })));
    }

    /// <summary>
    /// Sets the angle on the node itself and hands the same node back, so it can be wrapped around
    /// a Pill within a list.
    /// </summary>
    static Node Tilted(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    // As high as Mei.
    static Node Tall(float x = 330, float size = 620) => Pic("🧺", x, -345 + size * .43f, size);

    // They fly up in turn, and fall into it from above.
    static IEnumerable<Node> Into(Sprite thing, int count, float fromX, float fromY) => Enumerable.Range(0, count).Select(i =>
        Pic(thing, fromX, fromY, 130).Comes(.2f + i * .4f).Moves(250 + i % 3 * 80, 400, .3f + i * .4f, .35f).Moves(250 + i % 3 * 80, 40, .65f + i * .4f, .35f).Leaves(1.05f + i * .4f));

    // Somebody is in there already.
    static Node Peeps(float at = 1.2f) => Pic(Ears, 330, 0, 210).Moves(330, 190, at, .3f).Moves(330, 0, at + 1.6f, .3f);

    /// <summary>
    /// The rabbit eats behind the basket: it comes second and therefore covers his legs. In V5 the
    /// basket has the same height, -290, and size, 330, as the one in Ears, and both get 130, so
    /// when the second page replaces the first the basket seems to stand still while the ears
    /// become a rabbit.
    /// </summary>
    static Node Thief(Sprite bite, float at) => AsOne(Friend("rabbit", at, Pose.Eat, .8f, -300, bite).Meant(), Pic("🧺", at, -290, 330));

    /// <summary>
    /// Makes the rabbit 1.45 times as wide and no taller. It overwrites Scale, so call it before
    /// anything else that sets it. The .Round(1) in V2 is another method, called on the Friend
    /// itself.
    /// </summary>
    static Node Round(Node rabbit)
    {
        rabbit.Scale = new(1.45f, 1);
        return rabbit;
    }

    /// <summary>
    /// The order on a page is the trick. Fruit from Into and the ears from Peeps come before
    /// Tall(), so they vanish behind the basket's front. Into starts a piece every .4 seconds: of
    /// twelve potatoes the last appears at .2 + 11 * .4 = 4.6 and is gone at 5.45. Peeps raises the
    /// ears at 1.2 or 1.5 and lowers them 1.6 later, while fruit is still falling. On the fox's
    /// page the loose ears leave at 1.6, when the real rabbit starts to rise.
    /// </summary>
    public Node V1() => Story(
        ([("grandpa happy", "Everything is ripe! Fill this basket, and then we'll have pie.")],
            Page(Place.Garden,
                Friend("jun", -100, Pose.Run).Walks(-1150, 1.2f),
                Tall(),
                Friend("grandpa", -420, Pose.Cheer, 1.1f),
                Friend("mei", 700, Pose.Run).Walks(1150, 1.2f))),
        ([("mei", "I picked the cherries!")],
            Page(Place.Garden, [Friend("mei", -380, Pose.Pick, 1.25f, holds: "🍒"), .. Into("🍒", 9, -180, 250), Peeps(), Tall()])),
        ([("bear", "I dug the potatoes. Heavy!")],
            Page(Place.Farm, [Friend("bear", -360, Pose.Dig, 1.2f), .. Into("🥔", 12, -110, -190), Peeps(1.5f), Tall()])),
        ([("mouse proud", "And I found a chestnut under the leaves.")],
            Page(Place.Forest,
                Friend("mouse", -360, Pose.Cheer, 1.7f).Feels(Feeling.Proud),
                Pic("🍂", -640, -290, 170),
                Pic("🍂", -120, -300, 150),
                Pic(Chestnut, -360, 330, 290).Moves(330, 120, 2.6f, .8f).Leaves(3.3f),
                Tall())),
        ([("jun", "I carried the basket home. Wait, why is it so light?")],
            Page(Place.Street,
                Pic("🏠", 560, 110, 1150),
                Friend("jun", -460, Pose.PointUp, 1.15f).Walks(-60),
                Pic("🧺", -340, 330, 330).Walks(60))),
        ([("jun surprised", "It's empty!")],
            Page(Place.Street,
                Friend("jun", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Friend("rabbit", 250, Pose.Stand, 1.1f, -250).Meant().Moves(250, -620, 2.6f, .4f),
                Pic("🧺", 260, -30, 860))),
        ([("panda tired", "We picked the peaches, too. All of them!")],
            Page(Place.Hills, Mood.Evening,
            [
                Pic("bare tree", -640, 130, 1000),
                Friend("panda", -340, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                .. Into("🍑", 12, -160, 0),
                Tall(),
            ])),
        ([("grandpa surprised", "There's no hole in it. So where's all my fruit?")],
            View(Place.Garden, Mood.Evening, 1.35f, 200, 60,
                Friend("grandpa", -220, Pose.Kneel, 1.15f).Feels(Feeling.Worried),
                Tall().Grows(1.12f, 1.2f, .25f).Grows(.95f, 1.5f, .2f).Grows(1, 1.8f, .2f))),
        ([("fox", "I found something! It's soft and warm.")],
            Page(Place.Garden,
                Round(Friend("rabbit", 330, Pose.Stand, 1, -400)).Moves(330, -110, 1.6f, .6f),
                Tall(),
                Pic(Ears, 330, 190, 210).Leaves(1.6f),
                Friend("fox", -160, Pose.Pull, 1.15f).AtIt().FacingRight())),
        ([("rabbit shy", "I tidied up in here. I ate everything but this.")],
            Page(Place.Garden,
                Tall(620, 460),
                Round(Friend("rabbit", 120, Pose.Hold, 1.2f, holds: Garlic).Feels(Feeling.Shy)),
                Friend("grandpa", -440, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("grandpa", "Wonderful! Then it's garlic pie today.")],
            Page(Place.Garden,
                Friend("mei", -780, Pose.Nose, .95f),
                Friend("bear", -450, Pose.Nose, .85f),
                Friend("grandpa", 0, Pose.Clap, 1).Feels(Feeling.Laughs),
                Table(0, Ground, 460, 160), Pic("🥧", 0, -110, 250),
                Friend("fox", 420, Pose.Nose, .9f),
                Round(Friend("rabbit", 760, Pose.SitOnTheGround, .85f).Feels(Feeling.Shy)))));

    // One can see who it was.
    public Node V2() => AskOnPages(Place.Farm, "grandpa",
        new QuestionPage("Who picked the cherries? Look at their ears!", "mei", Page(Place.Garden,
            Suspect("grandma", -560, Earrings(Friend("grandma", -560, Pose.Stand, 1.1f), "🍋"), Pose.Shrug),
            Spot("mei", 0, -60, 480, 640, Earrings(Friend("mei", 0, Pose.Stand, 1.15f)), Earrings(Friend("mei", 0, Pose.Dance, 1.15f))),
            Suspect("mum", 560, Earrings(Friend("mum", 560, Pose.Stand, 1.05f), "🍓"), Pose.Shrug)), "Mei picked them. Now they're earrings!"),
        new QuestionPage("Who dug the potatoes? Look at their feet!", "bear", Page(Place.Farm,
            Spot("bear", -560, -60, 480, 640,
                AsOne(Pic(Prints, -560, -370, 330), Friend("bear", -560, Pose.Stand, 1.05f).Dressed(trousers: "#7A5238", shoes: "#5E3A24"), Mud(-620, 60, -230),
                    Mud(-505, 46, -205), Mud(-560, 60, 130), Mud(-590, 60, 0)),
                Friend("bear", -560, Pose.Dig, 1.05f)),
            // One has been in a puddle, and one among the flowers.
            Suspect("fox", 20, AsOne(Oval(20, -350, 420, 90, "#A9DCF8", "#5FA8DC"), Friend("fox", 20, Pose.Stand, 1.1f)), Pose.Shrug),
            Suspect("pip", 560, AsOne([Friend("pip", 560, Pose.Stand, 1.25f), .. SideBySide(4, 90).Select(x => Pic("🌼", 560 + x, -315, 100))]), Pose.Shrug)), "Bear dug them up. And my boots, too!"),
        new QuestionPage("Who found the chestnut? Look at their heads!", "mouse", Page(Place.Forest,
            Suspect("panda", -560, Friend("panda", -560, Pose.Stand, 1.1f, wears: "👒"), Pose.Shrug),
            Suspect("zarir", 0, Friend("zarir", 0, Pose.Stand, 1.1f, wears: "🎩"), Pose.Shrug),
            Spot("mouse", 560, -60, 480, 640, Friend("mouse", 560, Pose.Stand, 1.5f, wears: Chestnut), Friend("mouse", 560, Pose.Cheer, 1.5f, wears: Chestnut), Pic("🐿️", 250, -230, 260).Hops())), "Mouse found it. Squirrel wants it, too."),
        new QuestionPage("Who carried the basket? Look at their eyes!", "jun", Page(Place.Street,
            Suspect("mei", -560, Friend("mei", -560, Pose.Stand, 1.1f).Feels(Feeling.Laughs), Pose.Cheer),
            Spot("jun", 0, -60, 480, 640, Friend("jun", 0, Pose.Stand, 1.15f).Feels(Feeling.Tired), Friend("jun", 0, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Asleep), Pic("🧺", 300, -220, 300)),
            Suspect("fox", 590, Friend("fox", 590, Pose.Stand, 1.1f).Feels(Feeling.Surprised), Pose.Cheer)), "Jun carried it. Good night, Jun!"),
        new QuestionPage("And who ate it all? Look at their tummies!", "rabbit", Page(Place.Garden, Mood.Evening,
            Suspect("panda", -560, Friend("panda", -560, Pose.Stand, 1.1f, wears: "👒"), Pose.Shrug),
            Spot("rabbit", 40, -60, 620, 640, Friend("rabbit", 40, Pose.Stand, 1.1f).Round(1), Round(Friend("rabbit", 40, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Content)), Says("Hic!", 330, 380, 330)),
            Suspect("bear", 620, Earrings(Friend("bear", 620, Pose.Stand, 1.05f)), Pose.Shrug)), "Rabbit! There's no pie without fruit."));

    /// <summary>
    /// A splash, .6 times as high as it is wide: 46 gives 27.6. V2 puts four of them on Bear's feet
    /// and clothes, each with its own height.
    /// </summary>
    static Node Mud(float x, float size, float y = -300) => Oval(x, y, size, size * .6f, "#8A5A3C", "#5E3A24");

    /// <summary>
    /// Somebody on a page of V2 who didn't do it. The area is 480 by 640 around x, -60, the same as
    /// for most right ones, so its size gives nothing away. The second figure is a plain one of
    /// size 1.1, built from the name: hats, feelings and earrings given to waits don't come along.
    /// The name must differ from the page's answer, since the answer is compared with names of this
    /// kind, such as "mei".
    /// </summary>
    static Node Suspect(string who, float x, Node waits, Pose says) => Spot(who, x, -60, 480, 640, waits, Friend(who, x, says, 1.1f));

    /// <summary>
    /// Cherries, bigger and lower than other fruit, because they are the clue to who picked them.
    /// </summary>
    static Node Earrings(Node who) => Earrings(who, "🍒", 20, 150);

    /// <summary>
    /// Hangs one fruit 165 to the left and one 165 to the right of where the figure stands now: for
    /// Mei at -260 that is -425 and -95. So she has to be in her place before the call. The height
    /// y counts from the page and not from her head, and a figure of another size may need another
    /// one. AsOne ties the three together, so they move as one afterwards.
    /// </summary>
    static Node Earrings(Node who, Sprite fruit, float y = 55, float size = 115) => AsOne(who, Pic(fruit, who.Position.X - 165, y, size), Pic(fruit, who.Position.X + 165, y, size));

    /// <summary>
    /// Three lists of six that belong together by position: the word with its sentence and riddle,
    /// the page for the sentence, and the view of what came of it. A new word needs an entry in all
    /// three at the same place. The riddle doesn't contain the word itself. Where Bear walks, he
    /// and the basket get the same goal, 60, the same start, .1, and the same 1.5 seconds, or the
    /// basket would slide off his head.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("picked", "Mei picked two cherries for her ears.", "They were on a branch, and now they're in her hand."),
        Taught("found", "I found a mushroom with my magnifying glass.", "It was under a leaf, and now it's in my hand."),
        Taught("carried", "Bear carried the basket on his head.", "It was full and heavy, but he was strong."),
        Taught("dug", "Grandpa dug a hole for a tree.", "There's a deep hole in the garden now. What did he do?"),
        Taught("garlic", "Dad put garlic into the soup.", "Now nobody wants a kiss! What was in the soup?"),
        Taught("chestnut", "Squirrel had a chestnut in each cheek.", "It's brown, and it was on a big tree."),
    ],
    [
        Page(Place.Garden, Friend("mei", 120, Pose.Pick, .68f, holds: "🍒")),
        Page(Place.Forest, Friend("mouse", 170, Pose.Hold, 1.25f, holds: "🔎"), Pic("brown-mushroom", -130, -275, 190), Pic("🍂", -130, -260, 240).Moves(-200, 40, .3f, .8f)),
        Page(Place.Forest, Friend("bear", -600, Pose.Walk, .66f).Moves(60, Ground, .1f, 1.5f), Pic("🧺", -600, 90, 200).Moves(60, 90, .1f, 1.5f)),
        Page(Place.Garden, Friend("grandpa", 40, Pose.Dig, .74f), Pic("🌳", 290, -170, 300).Comes(.9f)),
        Page(Place.Kitchen, Friend("dad", 140, Pose.Cook, .72f), Pic(Garlic, -90, 120, 130).Moves(-70, -60, .3f, .8f)),
        Page(Place.Forest, Cheeks(0, -110, 560))
    ],
    [
        // What they did with it.
        View(Place.Garden, Mood.Day, 1.3f, Friend("mei", 0, Pose.Pick, 1.2f, -400, "🍒"), Pic("🐦", 700, 300, 230).Moves(250, 190, .3f, .8f).Moves(-900, 400, 1.2f, .9f)),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("mouse", 0, Pose.Hold, 1.9f, -400, "brown-mushroom"), Pic("🍂", -420, -290, 330).Turns(60, .3f, .4f), Pic("🐌", 460, -320, 190).Moves(380, -320, .2f, 2)),
        View(Place.Street, Mood.Day, 1.3f, Friend("bear", 0, Pose.Walk, .95f, -400), AsOne(Pic("🍎", -55, 60, 120), Pic("🍑", 55, 65, 120), Pic("🧺", 0, 0, 300)).At(0, 270).Wobbles(7, .4f).Wobbles(7, 1), Pic("🐈", 0, 420, 190).Comes(.7f)),
        View(Place.Garden, Mood.Evening, 1.3f, Oval(0, -390, 760, 190, "#5A3C28", "#3B2618"), Friend("grandpa", 0, Pose.Dig, 1.05f, -430), Pic("🪱", 240, -330, 190).Bobs(0, 90, .5f)),
        View(Place.Kitchen, Mood.Evening, 1.3f, Pic(Garlic, -190, 30, 330), Pic("🍲", -190, -200, 430), Friend("dad", 190, Pose.Hug, 1.05f, -400).Feels(Feeling.Surprised), Friend("mum", 640, Pose.Nose, 1, -400).Feels(Feeling.Yucky)),
        View(Place.Forest, Mood.Day, 1.3f, Cheeks(0, -60, 760), Pic(Chestnut, 480, 300, 170).Moves(480, -300, .3f, .6f)),
    ]);

    // Two round cheeks, and something brown looks out of each.
    static Node Cheeks(float x, float y, float size) => AsOne([Pic("🐿️", 0, 0, 600),
        .. new[] { -208, -46 }.SelectMany(at => new[] { Oval(at, -68, 122, 100, "#FFF6EC", "#EBC9A8"), Pic(Chestnut, at * .55f - 58, -92, 56) })]).Sized(size / 600).At(x, y);

    /// <summary>
    /// A figure of any kind, big and with its feet at -430, so that all who stand side by side in
    /// V4, V5 and at the end of V8 share one ground. The size is the last parameter, after the
    /// thing held; with empty hands it must be named, as in size: 1.25f.
    /// </summary>
    static Node She(string who, float x, Pose pose, Sprite? holds = null, float size = 1.15f) => Friend(who, x, pose, size, -430, holds);

    // Who picked, dug, carried and found it all.
    public Node V4() => AskedPages.Of(new C8_L05_V4(), Place.Kitchen,
        ("Everything is ripe! Who picked it, and who dug it up?", Page(Place.Market, She("grandpa", -480, Pose.Cheer), Near("fruit stall", 260, -40, 1000))),
        [
            ("cherries", "Mei picked the cherries.", Page(Place.Garden, Near("cherry", 420, 110, 1000), Earrings(She("mei", -260, Pose.Cheer, size: 1.25f)), Pic("🍒", 430, 60, 260), Pic("🍒", 250, 240, 200), Pic("🍒", 620, 230, 200)), null),
            ("peaches", "Pip and I picked the peaches.", Page(Place.Garden, Near("oak", 0, 130, 1200), She("panda", -330, Pose.Hold, "🍑"), She("pip", 330, Pose.PointUp), Pic("🍑", -60, 360, 200), Pic("🍑", 150, 270, 190)),
                // Each is as soft as a cheek.
                View(Place.Garden, 1.3f, 0, 60, Friend("panda", -330, Pose.Hug, 1.3f, -470).Feels(Feeling.Content), Friend("pip", 360, Pose.Hug, 1.45f, -470).Feels(Feeling.Content), Pic("🍑", -330, -150, 330), Pic("🍑", 360, -190, 330))),
            ("pears", "Zarir picked three pears with a long stick.", Page(Place.Meadow,
                [Near("oak", 380, 90, 1100), Friend("zarir", -330, Pose.PointUp, 1.15f, -430).FacingRight(), Box(30, 235, 500, 24, 12, "#C08A55", "#8C5A3C").Turned(24),
                    .. SideBySide(3, 190).Select((x, i) => Pic("🍐", 300 + x, 300, 190).Moves(300 + x, -350, .3f + i * .4f, .5f))]), null),
            ("apples", "An apple fell on Dad.", Page(Place.Garden, Near("oak", 0, 130, 1200), Friend("dad", 0, Pose.Head, .9f, -430), Pic("🍎", 0, 420, 200).Moves(0, 190, .1f, .4f).Moves(330, -320, .6f, .5f)),
                Page(Place.Garden,
                    [Near("oak", 0, 130, 1200), Friend("dad", 0, Pose.SitOnTheGround, 1.25f, -430).OnFace(Pic("🍎", 0, 0, 0), -.36f, .45f),
                        .. SideBySide(4, 460).Select((x, i) => Pic("🍎", x, 600, 220).Moves(x, -330, i * .15f, .7f)), Pic("💫", 330, 230, 260).Wobbles(20, .2f)])),
            ("grapes", "Owl picked the grapes at night.", Page(Place.Garden, Mood.Night, Near("bough", 470, 400, 1000), Pic("🍇", 400, 150, 500), She("owl", -300, Pose.Hold, "🔦", 1.3f).FacingRight()), null),
            ("strawberries", "Snail picked one strawberry. It took all day.", Page(Place.Garden, Mood.Evening, Pic("🌿", 330, 0, 860), Pic("🍓", 190, -60, 420).Moves(190, -210, 1.2f, .4f), Friend("snail", -260, size: 1.6f).Feels(Feeling.Effort)),
                Page(Place.Kitchen, Pic("🎂", 280, -60, 640), Pic("🍓", 280, 90, 250), Friend("snail", -420, Pose.Cheer, 1.5f).Feels(Feeling.Proud))),
            ("lemon", "Fox picked a lemon. Ouch, sour!", Page(Place.Garden, Near("oak", 330, 110, 1050), Pic("🍋", 170, 260, 170), Pic("🍋", 390, 330, 170), Pic("🍋", 530, 200, 170), She("fox", -260, Pose.Hold, "🍋", 1.25f).Feels(Feeling.Sour)),
                View(Place.Garden, 1.5f, 0, 60, Friend("fox", 0, Pose.Hold, 1.5f, -520, "🍋").Feels(Feeling.Sour, .3f).Meant())),
            ("chestnut", "Mouse found the chestnut.", Page(Place.Forest, She("mouse", -330, Pose.Cheer, size: 1.3f), Pic(Chestnut, 330, -170, 460)),
                // It was no ball.
                Page(Place.Kitchen, Friend("mouse", 0, Pose.Eat, 1.5f, holds: Chestnut).Feels(Feeling.Yummy), Pic("⚽", 560, -230, 280))),
            ("potatoes", "Bear dug the potatoes.", Page(Place.Farm, She("bear", -260, Pose.Dig), Pic(Potatoes, 430, -130, 500)), null),
            ("carrots", "Rabbit dug the carrots and carried them home.", Page(Place.Farm, She("rabbit", 0, Pose.Carry, "🥕", 1.3f).Moves(200, -430, .2f, 2), Pic("🥕", -560, -210, 330), Pic("🥕", -420, -260, 260)), null),
            ("garlic", "Grandma dug the garlic.", Page(Place.Garden, She("grandma", -160, Pose.Dig), Pic(Garlic, 460, -130, 460)),
                Page(Place.Street, Pic(Garlic, 330, -60, 700), She("grandma", -260, Pose.Cheer), Friend("🐕", 760, Pose.Run, 1, -400).Moves(1200, -400, .4f, .9f))),
            ("onions", "Jun carried the onions and cried.", Page(Place.Street, She("jun", 0, Pose.Carry, Onions, 1.25f).Feels(Feeling.Cries), Pic("💧", -260, 90, 150).Moves(-300, -260, .3f, 1), Pic("💧", 260, 90, 150).Moves(300, -260, .6f, 1)),
                Page(Place.Kitchen, [.. new[] { "mum", "bear", "fox" }.Select((who, i) => Friend(who, new[] { -620, 420, 740 }[i], Pose.Cry, .9f, -340)), She("jun", -80, Pose.Carry, Onions, 1.3f).Feels(Feeling.Cries), Pic("🧅", -80, 330, 260)])),
            ("pumpkin", "Five friends carried the pumpkin.", Page(Place.Hills, [Pic(Pumpkin, 0, 25, 600), .. new[] { "mouse", "pip", "rabbit", "fox", "mei" }.Select((who, i) => Friend(who, -560 + i * 280, Pose.Cheer, .62f, -430))]),
                Page(Place.Hills, Mood.Evening,
                    [Pic(Pumpkin, 0, 125, 640), Oval(0, 105, 230, 260, "#5B3313", "#3B2010"), Friend("mouse", 0, Pose.Wave, .6f, -5).Floating().Meant(),
                        .. new[] { "pip", "rabbit", "fox", "mei", "bear" }.Select((who, i) => Friend(who, -560 + i * 280, Pose.Cheer, .66f, -430).Feels(Feeling.Effort))])),
            ("corn", "A crow picked the corn first.", Page(Place.Farm, Pic(Cob, 0, -40, 800), Pic("🐦‍⬛", 900, 330, 380).Moves(240, 260, .1f, .9f)), null),
            ("tomatoes", "Mum picked the tomatoes for soup.", Page(Place.Garden, Pic("🌿", 400, -10, 860), Pic("🍅", 250, -210, 300), Pic("🍅", 580, -120, 260), Pic("🍅", 390, 90, 270), She("mum", -330, Pose.Hold, "🍅")), null),
            ("mushroom", "Grandpa found the mushroom under his own chair.", Page(Place.Garden, Pic("brown-mushroom", 300, -240, 260), Pic("🪑", 300, 0, 800).Floating(), She("grandpa", -330, Pose.Kneel).FacingRight().Feels(Feeling.Surprised)), null),
        ],
        ("It was red, and she was so proud of it. What did she pick?", "strawberries", "It's red and sweet."),
        ("He wasn't sad, but he cried. / What did he carry?", "onions", "It's round, with a thin skin."),
        ("It was as big as a car. They all carried it.", "pumpkin", "It's orange."),
        ("It was under the ground, and now the whole street can smell it.", "garlic", "It's white and strong."),
        ("Ouch, so sour! What did he pick?", "lemon", "It's yellow."),
        ("They came down by themselves. Ouch!", "apples", "One of them was on his head."),
        ("\"It's not a ball, it's dinner!\" What did she find?", "chestnut", "It's brown."),
        ("Two friends picked them. They're soft, like a cheek.", "peaches", "Pip was one of them."));

    /// <summary>
    /// Each row has two pages, what is seen with the question and how it really was. Six rows ask
    /// for verbs and then four for names; C8_L05_V5 brings in the "second" buttons when questionNum
    /// is 6, the row "Who carried the potatoes in?". Keep the verbs in front, and change SecondBank
    /// if their number changes.
    /// </summary>
    public Node V5()
    {
        // The middle of the free space left of the buttons. The pages count from it, so x - 250 is
        // -580, and another value moves them all, except the baskets, which are given 130
        // directly. The local function Ears hides the constant of that name in this method, and
        // for this reason it writes C8_L05.Ears for the picture.
        const float x = -330;
        // Rabbit listens in the basket, and comes out for a bite when the answer is right.
        static Node Ears(float at) => AsOne(Pic(C8_L05.Ears, at, -170, 200).Moves(at, -120, .8f, .3f).Moves(at, -170, 1.4f, .3f), Pic("🧺", at, -290, 330));
        // What is seen, and then how it was.
        (string Line, Node Seen, string Answer, string Right, string Wrong, Node Was)[] asked =
        [
            ("The potatoes were under the ground. What did Bear do?", Page(Place.Farm, She("bear", x - 250, Pose.Think), Pic(Potatoes, x + 150, -250, 330), Ears(130)),
                "dug", "Yes, with a spade.", "He needed a spade.", Page(Place.Farm, She("bear", x - 60, Pose.Dig, size: 1.25f), Thief("🍟", 130))),
            ("The cherries were on the tree. What did Mei do?", Page(Place.Garden, She("mei", x - 250, Pose.Think), Pic("🍒", x + 130, -240, 300), Ears(130)),
                "picked", "Right, one by one.", "She had long arms.", Page(Place.Garden, She("mei", x - 60, Pose.Pick, "🍒", 1.25f), Thief("🍒", 130))),
            ("How did the potatoes get in here? What did Bear do?", Page(Place.Kitchen, Pic(Potatoes, x, -120, 600), Pic("🥔", x - 350, -340, 200), Pic("🥔", x + 330, -340, 200)),
                "carried", "Yes, all of them at once.", "They can't walk!", Page(Place.Kitchen, She("bear", x - 60, Pose.Carry, "sack", 1.25f), Thief("🥔", 130))),
            ("<by=grandpa>My hat was in the pie! What did Mum do?", Page(Place.Kitchen, She("mum", x - 250, Pose.Think), Pic("👒", x + 230, 60, 330), Pic("🥧", x + 230, -180, 470)),
                "found", "<by=grandpa>She found it, and it was still warm.", "It isn't lost now.", Page(Place.Kitchen, She("mum", x, Pose.Hold, "👒", 1.25f))),
            ("The garlic was deep in the ground. What did Grandpa do?", Page(Place.Garden, She("grandpa", x - 230, Pose.Think), Pic(Garlic, x + 230, -210, 330)),
                "dug", "Yes, and he dug up his old boot, too.", "He had a spade, too.", Page(Place.Garden, She("grandpa", x - 100, Pose.Dig), Pic(Garlic, x + 390, -210, 330).Hops(), Pic("old-boot", x - 440, -330, 230).Comes(.4f))),
            ("The peaches were high up in the tree. What did Panda do?", Page(Place.Hills, She("panda", x - 250, Pose.Think), Pic("🍑", x + 50, -270, 210), Pic("🍑", x + 230, -270, 210), Ears(130)),
                "picked", "Yes, Panda picked the peaches.", "Reach up high!", Page(Place.Hills, She("panda", x - 60, Pose.Pick, "🍑", 1.2f), Thief("🍑", 130))),
            ("Who carried the potatoes in?", Page(Place.Kitchen, Pic(Potatoes, x, -120, 600)),
                "Bear", "And who cleaned the floor? Bear!", "Somebody with big brown feet.", Page(Place.Kitchen, She("bear", x - 60, Pose.Sweep, size: 1.25f), Thief("🥕", 130))),
            ("Who picked the fruit for the red tea?", Page(Place.Kitchen, Pic("🫖", x - 100, -140, 620), Pic("🍒", x + 290, -210, 300)),
                "Mei", "It was quite nice.", "She has cherry earrings.", Page(Place.Kitchen, She("mei", x, Pose.Drink, "🍵", 1.25f))),
            ("<by=grandpa>Who found my hat?", Page(Place.Kitchen, Pic("👒", x, 200, 470), Pic("🥧", x, -160, 620)),
                "Mum", "<by=grandpa>She found it with a spoon.", "<by=grandpa>She was the cook.", Page(Place.Kitchen, She("mum", x, Pose.Hold, "🥄", 1.2f))),
            ("Whose hair smells of apple pie?", Page(Place.LivingRoom, Pic("👒", x, -130, 560), Pic("💨", x + 310, 80, 260), Pic("🪰", x - 230, 230, 150).Moves(x + 150, 260, .2f, 2)),
                "Grandpa", "Mmm!", "It was his hat.", Page(Place.LivingRoom, Friend("grandpa", x, Pose.Cheer, 1.2f, -430, wears: "👒"))),
        ];

        // Has to exist before the scene is put together, because every button is tied to its
        // OnButtonClick. The problems keep the order of the rows, and so do the clues further
        // down; that is how a question finds its page.
        var part = new C8_L05_V5
        {
            commonAnswer = true,
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        // Behind the talk the same kitchen is empty but for Mum.
        var scene = Talk(part,
        [
            // One after the other comes near, and says what they did.
            ("mum surprised at -420 -480 size 1.5", "Who put mud on my floor?", "muddy-prints at 330 -330 size 3, bear shy at 740 -380, mei goes, grandpa goes"),
            ("bear shy at 240 -520 size 1.5", "I dug the potatoes, and then I carried them in.", "bear carries armful-of-potatoes, muddy-prints at -230 -320 size 1.5, mum at -650 -590"),
            ("mum surprised at -480 -480 size 1.5", "And who put cherries in the teapot?", "muddy-prints goes, bear goes, 🍒 at 200 70 size 1.2, 🫖 at 200 -170 size 2.2"),
            ("mei laughs comes at -40 -520 size 1.7", "I picked them, but I didn't cook them!", "mum at -650 -590, 🫖 at 560 -200 size 1.7, 🍒 at 560 -10 size 1"),
            ("mum holds 👒 at -480 -480 size 1.5", "And this hat in the pie?", "mei goes, 🫖 goes, 🍒 goes, 🥧 at 330 -120 size 2.6"),
            ("grandpa happy cheers comes at 200 -500 size 1.5", "My hat! You found it!", "mum laughs, 🥧 at 720 -230 size 1.3"),
        ], Later("ButtonPanel", Group("", 0, 0, World.Width, World.Height,
            Group("first", 0, 0, 0, 0, Buttons(("picked", "🍐"), ("dug", "spade"), ("carried", "sack"), ("found", "🔎")).ChangePlaces(asked.Select(a => a.Answer))),
            Later(Group("second", 0, 0, 0, 0, Buttons(("Mei", "👧🏻"), ("Bear", "🐻"), ("Mum", "👩🏻"), ("Grandpa", "👴🏻")).ChangePlaces(asked.Select(a => a.Answer)))))));
        // One hidden clue per row. Inside it the page with the question is open, and the page with
        // the outcome lies over it, hidden and under the name "right". The whole panel is hidden
        // as well, so that the talk can be played first. C8_L05_V5 looks for "QuizPanel" by name
        // when it puts the kitchen back at the end.
        var clues = Later(new Node("QuizPanel") { With = { asked.Select(a => Later(new Node("clue") { With = { a.Seen, Later("right", a.Was) } }.Fill())) } }.Fill());
        // The clues fill the stage, so they must go in front of the talk but behind the buttons:
        // they are inserted at the index where "ButtonPanel" is now. Added at the end, they would
        // lie over the buttons. This works only after Talk has built the scene with that panel in
        // it.
        scene.Add(clues, scene.Children.ToList().IndexOf(scene["ButtonPanel"]));
        return scene;

        // Makes one of the two sets of four. The cells are 318 by 330 around 635, 60 and the
        // panels 300 by 310, so the columns lie at 476 and 794 and the left edge is at 326, clear
        // of the pages. The name of a panel is the answer it stands for and must equal the Answer
        // in the rows, capitals included. Zip drops whatever exceeds the four places.
        IEnumerable<Node> Buttons(params (string Name, Sprite Picture)[] answers) =>
            answers.Zip(InRows(4, 2, 318, 330, 635, 60), (a, at) => Panel(a.Name, at.X, at.Y, 300, 310, Color.White,
                RightMark(300, 310),
                Pic(a.Picture, 0, 36, 220),
                Text(a.Name, 54, 0, -112, 280, weight: 800),
                WrongSign(180)).Calls(part.OnButtonClick));
    }

    /// <summary>
    /// Four singers for four verses, in order: Mei and Bear answer their own question, Grandpa asks
    /// about the chestnut, and Mouse replies. A verse more needs a name more. In Bear's verse the
    /// hole is drawn before him, the dark inside over the lighter rim, so that he stands in it; the
    /// heap at 700 carries the potatoes at 640 and 730.
    /// </summary>
    public Node V6() => Song("mei,bear,grandpa,mouse",
        ("Who picked the cherries? I did, I did!",
            Page(Place.Hills,
                Pic("🌳", 360, 60, 820), Pic("🪜", 340, -120, 420),
                Friend("mei", 340, Pose.Cheer, .95f, 20),
                Friend("grandpa", -560, Pose.PlayTheViolin, 1.15f),
                Pic("🍒", 160, 330, 110).Moves(120, -290, .8f, 1),
                Pic("🍒", 560, 330, 110).Moves(600, -290, 1.4f, 1))),
        ("Who dug the potatoes? I did, I did!",
            Page(Place.Hills,
                Oval(330, -330, 640, 170, "#7A4F32", "#4E2F1C"), Oval(330, -325, 540, 120, "#3B2214", "#2A170D"), Oval(700, -300, 260, 150, "#9A6A45", "#6B4429"),
                Friend("bear", 330, Pose.Cheer, 1.15f).InAHole(),
                Friend("grandpa", -560, Pose.PlayTheViolin, 1.15f),
                Pic("🥔", 640, -260, 130),
                Pic("🥔", 730, -290, 130))),
        ("Who found the chestnut, so shiny and round?",
            Page(Place.Hills,
                Friend("grandpa", -600, Pose.PlayTheViolin, 1.15f),
                Friend("mouse", -60, Pose.Push, 1.6f).AtIt().FacingRight().Walks(420, .2f),
                Pic(Chestnut, 190, -210, 270).Moves(670, -210, .2f, 1.2f).Turns(-200, .2f, 1.2f))),
        ("I did! It was under a leaf on the ground.",
            Page(Place.Hills,
                Friend("grandpa", -700, Pose.PlayTheViolin, 1.1f),
                Friend("mei", -250, Pose.Kneel, 1.1f),
                Friend("bear", 160, Pose.Kneel, 1.05f),
                Friend("mouse", 560, Pose.Hold, 1.15f, -400, Chestnut).Feels(Feeling.Proud),
                Pic("🍂", -440, -300, 150),
                Pic("🍁", -30, -300, 150),
                Pic("🍂", 390, -300, 150))));

    /// <summary>
    /// The rows are in the order in which things are asked for, and the guest has to stay the last
    /// one: it is hidden until its turn, and the literal 7 in the basket's pictures means this row.
    /// </summary>
    public Node V7()
    {
        (string Line, Sprite Picture)[] fruit =
        [
            ("The cherries are falling! Catch them!", "🍒"),
            ("Now the peaches, please.", "🍑"),
            ("Here comes Fox's lemon.", "🍋"),
            ("Mouse wants her chestnut.", Chestnut),
            ("Quick, before it hits Dad! Catch the apple.", "🍎"),
            ("Garlic from the sky? Catch it!", Garlic),
            ("Only the pear is missing.", "🍐"),
            ("And who is that?", Guest),
        ];
        // Two more fall, too, and nobody asks for them.
        int[] order = [3, 8, 0, 5, 2, 6, 9, 1, 4];
        // The height at which a falling thing goes back to its start. FallingItem compares its own
        // Position with this one, so the "fruit" group around the things must stay at 0, 0. From
        // 200 down to -420 it takes between about 5 and 10 seconds, at a speed of 60 to 120.
        var ground = Group("ground", 0, -420, 0, 0);
        // Both are made first because they refer to each other through the scene: it is built with
        // them, and the basket then gets its root as qPart.
        var (part, basket) = (new C8_L05_V7(), new Basket());
        // Everything but the guest is there from the start and falls before it is named. What
        // reaches the basket too early is ignored by OnCollide, which accepts the item at
        // catchIndex alone, and falls on.
        part.items = [.. fruit.Select((f, i) => new CatchItem
        {
            _text = f.Line,
            _audio = Spoken(f.Line),
            _item = i == fruit.Length - 1 ? Later(Falls(f.Picture, 0, 380, 330)) : Hangs(f.Picture, i),
        })];
        // The banana and the grapes go into the "fruit" group but not into part.items, so no catch
        // ever matches them and they drop past the basket. Inside the basket, child i is the
        // hidden picture of row i, shown by SetCatchItem when that row has been caught: row 6 lies
        // at 30, 132. The picture, the hitbox and the Basket aren't children and don't shift this
        // count.
        var scene = basket.qPart = Scene(part,
            Pic("🌳", -900, 110, 860),
            Pic("🌳", 900, 110, 860),
            // All of it hangs there, until it falls.
            Near("bough", -480, 440, 1150), Near("bough", 480, 440, 1150).Mirrored(),
            Friend("dad", 790, Pose.SitOnTheGround, .62f).Feels(Feeling.Asleep),
            ground,
            Group("fruit", 0, 0, 0, 0, [Hangs("🍌", 8), Hangs("🍇", 9), .. part.items.Select(i => i._item)]),
            Group("basket", 0, -225, 330, 330, [new Picture("🧺"), new Hitbox { Size = new(230, 100) }, basket,
                .. fruit.Select((f, i) => Later(Pic(f.Picture,
                    i == 7 ? 0 : -90 + i % 4 * 60, i == 7 ? 190 : 92 + i / 4 * 40, i == 7 ? 300 : 100)))]));
        return On(Place.Garden, scene);

        // Finds the place on the bough for a thing: numbers below 7 are rows of the table, 8 and 9
        // are the two extra ones.
        Node Hangs(Sprite picture, int number)
        {
            // The cherries, number 0, are at index 2, so they hang at -760 + 2 * 178 = -404, 200.
            // The banana, number 8, is at index 1: -582, 330. Neighbours are 178 apart but 220
            // wide, and the 130 up and down in turn keeps them from covering each other. A number
            // that order doesn't list gives -1 and lands at -938, 70, beyond the first place; the
            // guest therefore calls Falls itself.
            var place = Array.IndexOf(order, number);
            return Falls(picture, -760 + place * 178, 200 + place % 2 * 130, 220);
        }

        // The hitbox must be on this outer node, because OnCollide compares its node with the
        // item's, and it must have the tag "item", or the basket takes no notice. It covers .6 of
        // the size: 132 for fruit of 220 and 198 for the guest. The picture isn't touchable, so
        // fruit in front doesn't take the finger from the basket.
        Node Falls(Sprite picture, float x, float y, float size) =>
            Group(picture.Name,
                x, y, size, size,
                new Picture(picture) { Touchable = false },
                new Hitbox { Tag = "item", Size = new(size * .6f, size * .6f) },
                new FallingItem { target = ground });
    }

    /// <summary>
    /// A row holds the riddle, the card that ends it, the reply and the page. Until gets the
    /// waiting figure first and then what belongs to the answer; Then gets just the latter. Big
    /// moves its x to leave room for the cards on the right: -260 becomes -408, and 640 becomes
    /// 312. Jun's -60 becomes -248, and his second picture, Rabbit and the basket use that number
    /// directly, so a change in Big must be copied there.
    /// </summary>
    public Node V8()
    {
        // Left of the cards.
        static Node Big(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x * .8f - 200, pose, 1.02f, holds: holds);

        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("They're small and red, and they hang in pairs. Mei picked …", "the cherries", "Mei picked the cherries for the cake.",
                Page(Place.Garden, Until(AsOne(Big("mei", -260, Pose.PointUp), Near("oak", 150, 90, 1000)), Big("mei", -120, Pose.Pick, "🍒"), Pic("🎂", 260, -190, 360)))),
            ("It smells very strong! Grandma dug …", "the garlic", "Grandma dug the garlic and laughed.",
                Page(Place.Garden, Until(Big("grandma", -200, Pose.Dig), Big("grandma", -200, Pose.Laugh), Pic(Garlic, -40, -210, 290)), Until(Big("fox", 640, Pose.Stand), Big("fox", 640, Pose.Nose)))),
            ("It's brown, and a tree can grow from it. Mouse found …", "a chestnut", "Mouse found a chestnut for Squirrel.",
                Page(Place.Forest, Until(Friend("mouse", -400, Pose.Kneel, 1.75f), Friend("mouse", -400, Pose.Hold, 1.75f, holds: Chestnut), Pic("🐿️", 180, -150, 460)))),
            ("All our fruit was in it. Bear carried …", "the basket", "Bear carried the basket up the hill.",
                Page(Place.Hills, Oval(330, -760, 1900, 1050, "#9BDB74", "#5FB04C"), Until(Friend("bear", -480, Pose.Think, 1.1f, -370), Friend("bear", 60, Pose.Carry, .95f, -270, "🧺").Feels(Feeling.Effort), Pic("💦", 290, 160, 170)))),
            ("We make chips from them. Bear dug …", "the potatoes", "Bear dug the potatoes before lunch.",
                Page(Place.Farm, Big("bear", -160, Pose.Dig), Then(Pic(Potatoes, 60, -230, 300), Thief("🍟", 330)))),
            ("They're soft, with one big stone. Panda picked …", "the peaches", "Panda picked the peaches, and I ate one.",
                Page(Place.Garden,
                    Until(AsOne(Big("panda", -260, Pose.PointUp), Near("oak", 60, 90, 1000)),
                        Big("panda", -160, Pose.Pick, "🍑")),
                    Until(Big("pip", 500, Pose.Stand), Big("pip", 500, Pose.Eat, "🍑")))),
            ("It has a handle, and Rabbit was in it! Jun carried …", "the basket", "Jun carried the basket with Rabbit in it.",
                Page(Place.Street, Until(Big("jun", -60, Pose.Think), Friend("jun", -248, Pose.Head, .8f).Feels(Feeling.Effort), Friend("rabbit", -248, Pose.Wave, .45f, 75).Meant(), Pic("🧺", -248, 121, 290)))),
            ("Don't eat this before school! Owl found …", "the garlic", "Owl found the garlic with her nose.",
                Page(Place.Garden, Mood.Night, Until(Big("owl", -200, Pose.Hold, "🔦"), Big("owl", -200, Pose.Nose), Pic(Garlic, 130, -180, 360)))),
            ("Snail wanted red earrings. She picked …", "the cherries", "Snail picked the cherries and looked lovely.",
                Page(Place.Meadow, Friend("snail", -160, size: 1.9f), Then(Pic("🍒", -95, -30, 130), Pic("🍒", 145, -50, 130), Pic("❤️", 270, 200, 260)))),
            ("They're good with butter and salt. Hamster found …", "the potatoes", "Hamster found the potatoes from below.",
                Page(Place.Farm, Oval(-260, -340, 620, 210, "#8A5A3C", "#5E3A24"), Friend("🐹", -260, Pose.Cheer, 1.3f).InAHole(), Then(Pic(Potatoes, 100, -230, 300), Thief("🥔", 350)))),
        ];
        (string Name, Sprite Picture)[] things =
            [("the potatoes", Potatoes), ("a chestnut", Chestnut), ("the basket", "🧺"), ("the cherries", "🍒"), ("the garlic", Garlic), ("the peaches", "🍑")];
        // One node with the page of each question. It is made first because two sides need the
        // same object: the scene shows it, and the pictures in the gap report to it.
        var pictures = WithEachQuestion(asked.Select(a => a.Page)).Fill();
        // The pages already show who did what, so question_sbuject and question_verb stay null.
        // Then Lacks doesn't ask for their pictures, and the assignments with ?. in ShowPictures
        // don't even read the empty lists. Each answer is the card's name, a comma and the name of
        // the gap.
        var part = new C8_L05_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            right_desc = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
        };
        // A column with room for four of the six cards: 318, 106, -106 and -318. With 200 for a
        // card that leaves 12 between them. For another number at once, 318 has to change so that
        // the column stays in the middle.
        var cards = CardsToDrag(part, things, 200, i => new(0, 318 - i * 212), atOnce: 4);
        // Stands on the paper right after the words: the text ends at 100, and the gap reaches
        // from 125 to 315. It holds a hidden picture for each card, under the card's name. Each of
        // them has a TellsOn of its own, but all of these point to the same pictures node.
        var gap = Gap("gap", 190, 108).At(220, 452).With(things.Select(t => Later(t.Name, Pic(t.Picture, 0, 0, 100).Hops(high: 20).With(new TellsOn { pictures = pictures }))));
        // The only place for a card. Its name, "gap", is what stands after the comma in each
        // answer.
        PlacesFor(part, gap);
        // The pages come first, so that paper, words, gap and cards lie over them. The words on
        // the paper are cut from the riddle: the last piece after a full stop or exclamation mark
        // with a space, without its final two characters, the space and the dots. "It smells very
        // strong! Grandma dug …" becomes "Grandma dug". So a line must end in a space and the
        // single character …, and a question mark before the last sentence wouldn't separate it.
        // The last argument is a page with everybody and the pie.
        return WithCounter(On(Place.Park, Scene(part,
            pictures,
            Panel("paper", -100, 452, 900, 130, "#FFFDF5"),
            // What is missing ends the sentence.
            WithEachQuestion(asked.Select(a => Text(Regex.Split(a.Line, "[.!] ")[^1][..^2], 66, -190, 452, 580, weight: 800))),
            gap,
            cards.At(760, -8))), part,
            Page(Place.Garden, new Confetti(), She("grandpa", -400, Pose.Hold, "🥧"), She("mei", 0, Pose.Cheer), She("bear", 380, Pose.Cheer, size: 1), She("rabbit", 720, Pose.Nose)));
    }
}
