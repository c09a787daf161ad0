/*
 * Builds V8, the closing quiz of ten questions in two halves. In the first five, made by Does,
 * friends are getting ready and the right one has to be found; in the last five, made by Needs,
 * somebody lacks a thing and uses it once it is found. The small methods GetsUp to GoesToSchool
 * each draw one friend at a given x, before and after being chosen, so Does can put them together
 * differently each time. V8 then moves the last five pages into a node of their own, and C4_L09_V8
 * changes from one node to the other at questionNum 5.
 */
namespace Kestova.Camps;

// Everybody has slept at Pip's house. First the friends get ready, then their things are looked for.
public sealed partial class C4_L09
{
    /// <summary>
    /// The first picture is what one sees while looking, and the pieces after it are what follows
    /// when it is found. That holds for the four methods below as well. They measure everything
    /// from x, because Does sets the same friend at -370, 140 or 650.
    /// </summary>
    static Node GetsUp(float x) => Spot("get up", x, -110, 440, 640,
        AsOne(Bed(x, -520, .72f, Sleeps("panda", .72f)), Pic(Alarm, x, 85, 190)),
        Bed(x, -520, .72f, InPyjamas(Friend("panda", 0, Pose.WakeUp, .8f))),
        Pic(Alarm, x, 88, 190).Wobbles(20, .1f).Wobbles(20, .6f));

    static Node GetsDressed(float x) => Spot("get dressed", x, -110, 400, 640,
        InPyjamas(Friend("fox", x, Pose.Hold, 1.05f, NearFeet, "t-shirt #58C46B", "nightcap")).Feels(Feeling.Tired),
        Friend("fox", x, Pose.Dance, 1.1f, NearFeet).Dressed("#58C46B"),
        Pic("nightcap", x, 330, 200).Moves(x + 130, -330, .2f, .8f));

    static Node MakesTheBed(float x) => Spot("make the bed", x, -110, 460, 640,
        AsOne(Bed(x, -520, .72f, hangs: -32), Friend("mouse", x + 130, Pose.Think, .9f, NearFeet)),
        Bed(x, -520, .72f),
        Friend("mouse", x, Pose.SitOnTheGround, .95f, -325).Bobs(0, 90, .2f).Bobs(0, 90, .9f));

    /// <summary>
    /// The book goes up to 230 from .1 to .4, then down into the bag at x + 150, where it arrives
    /// at .7 and leaves at once. The bag gives its little jump at .8, so it seems to have caught
    /// it.
    /// </summary>
    static Node PacksHerBag(float x) => Spot("pack my bag", x, -110, 440, 640,
        AsOne(Friend("rabbit", x - 60, Pose.Hold, 1.05f, NearFeet, "📕"), Pic("🎒", x + 150, -290, 260)),
        Friend("rabbit", x - 60, Pose.Cheer, 1.05f, NearFeet),
        Pic("📕", x - 60, -60, 170).Moves(x + 60, 230, .1f, .3f).Moves(x + 150, -230, .4f, .3f).Leaves(.7f),
        Pic("🎒", x + 150, -290, 260).Bobs(0, 50, .8f));

    static Node GoesToSchool(float x) => Spot("go to school", x, -110, 380, 640,
        AsOne(Near("door", x, -80, 700), Friend("mei", x - 60, Pose.Wave, .9f, NearFeet)),
        Near("open door", x, -80, 700),
        Friend("mei", x - 60, Pose.Run, .9f, NearFeet).FacingRight().Moves(x + 30, NearFeet, .2f, 1));

    /// <summary>Four friends get ready, each in another way.</summary>
    static QuestionPage Does(string line, string answer, Place place, params IReadOnlyList<Func<float, Node>> four) =>
        new QuestionPage(line, answer, Page(place, four.Take(3).Zip([-370f, 140, 650], (does, x) => does(x))).Bare()).Or([four[3](0)]);

    /// <summary>
    /// Needs finds a picture here by its exact name and throws if there is none. Its lists are
    /// split at the comma and not trimmed, so "comb, shoe" with a space would look for " shoe" and
    /// fail.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] lost = [("toothbrush", Lies("🪥")), ("comb", "🪮"), ("shoe", "👟"), ("bag", "🎒"), ("clock", Alarm)];

    /// <summary>Somebody needs one of four things, and does something with it. They stand on that height.</summary>
    static QuestionPage Needs(string line, string answer, string others, float y, Place place, IEnumerable<IPiece?> there, Node who, Pose does, Sprite? holds = null) => new(line, answer, Page(place,
    [
        .. there,
        .. others.Split(',').Zip(SideBySide(4, 265), (name, x) =>
        {
            // The y given to Needs is the height of what the things stand on, and the picture's
            // middle goes 130 above it, about half of 265. The shoe fills less of its picture and
            // goes only 72 above. With y -60 the comb is at 70 and the shoe at 12. A found thing
            // flies to 300 above its owner's position, arrives at .5 and leaves.
            var thing = Spot(name, lost.First(l => l.Name == name).Picture, x - 95, y + (name == "shoe" ? 72 : 130), 265, found => found.Moves(who.Position.X, who.Position.Y + 300, .1f, .4f).Leaves(.5f));
            // Only the right thing changes the owner's pose.
            return name == answer ? thing.GoesTo(who, does, holds) : thing;
        }),
    ]));

    public Node V8()
    {
        static Node Owner(string who, Pose pose) => Friend(who, 730, pose, 1.4f, NearFeet);
        // Held in variables because Needs takes each owner twice, once among the pieces of the
        // page and once as the one who gets the thing. It must be the same node, or a friend who
        // isn't on the page would change pose.
        var (bear, mouse, fox, rabbit, panda) = (Friend("bear", 710, Pose.Wave, 1.35f, -345), Owner("mouse", Pose.Wave), Owner("fox", Pose.Toes).Dressed(shoes: "#FFB27A", otherShoe: "#FF5D5D"),
            Friend("rabbit", 730, Pose.Think, 1.3f, NearFeet), Owner("panda", Pose.Stand));
        var part = new C4_L09_V8();
        // The five Does pages must stay before the five Needs pages, as the split below counts to
        // five. In each Does the right friend is among the first three, for only those stand on
        // the page; the fourth goes to Or.
        var quiz = By(part, () => AskOnPages(Place.SchoolYard, "pip",
            Does("The clock is ringing. Open one eye, then two!", "get up", Place.Bedroom, GetsDressed, GetsUp, PacksHerBag, MakesTheBed),
            Does("Goodbye, pyjamas! Put on your T-shirt.", "get dressed", Place.Room, GetsDressed, GoesToSchool, MakesTheBed, PacksHerBag),
            Does("In go a book, a ruler and a banana.", "pack my bag", Place.LivingRoom, GetsUp, GoesToSchool, PacksHerBag, GetsDressed),
            Does("The pillow goes here, the blanket there.", "make the bed", Place.Bedroom, MakesTheBed, PacksHerBag, GetsDressed, GoesToSchool),
            Does("Bye-bye, Mum! Open the door, and run.", "go to school", Place.Room, GetsUp, MakesTheBed, GoesToSchool, PacksHerBag),
            Needs("It has hair, but it's for Bear's teeth.", "toothbrush", "comb,toothbrush,shoe,clock", -60, Place.Bathroom, [Plank(-95, -78, 1040, 36), Bath(690, -250, 820, bear)], bear, Pose.BrushTeeth),
            Needs("It has teeth, but it's for Mouse's hair.", "comb", "bag,clock,comb,shoe", -150, Place.Bedroom, [Table(-95, -560, 1080, 410), mouse], mouse, Pose.Comb),
            Needs("Fox has a left one. Where is the right one?", "shoe", "clock,toothbrush,shoe,bag", -350, Place.Room, [fox], fox, Pose.Kick),
            Needs("Open your mouth! Here come Rabbit's books.", "bag", "clock,toothbrush,comb,bag", -210, Place.Library, [Box(-95, -400, 1040, 340, 20, "#B97B4B", "#8F5A36"), Plank(-95, -228, 1100, 40), rabbit], rabbit, Pose.Hold, "🎒"),
            Needs("It has two hands, but it can't clap.", "clock", "toothbrush,clock,shoe,comb", -170, Place.SchoolYard, [Near("bench", -95, -225, 1300), panda], panda, Pose.Ears)));
        // The node with TurnsWithQuestions holds the pages, one child for each question. It has to
        // be found after By has built the quiz, and the ! means that a quiz without it fails here.
        part.obj_1 = quiz.Below<TurnsWithQuestions>()!.Node;
        // Takes pages 5 to 9 into a second node, right behind the first. ToArray makes the list
        // before the pages get their new parent, so the children aren't counted through while they
        // change. First = 5 must agree with Skip(5) and with the questionNum >= 5 in C4_L09_V8:
        // the first page in here belongs to question 5.
        quiz.Add(part.obj_2 = Later(new Node("things") { With = { new TurnsWithQuestions { First = 5 }, part.obj_1.Children.Skip(5).ToArray() } }.Fill()), part.obj_1.Index + 1);
        return Closing(quiz, Grows.Rocket)
            .Ends("pip", "Three, two, one! Off to school!");
    }
}
