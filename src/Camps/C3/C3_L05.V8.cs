/*
 * Runs a quiz of eleven yes-or-no questions beside a plank that Fox holds up for the animals asked
 * about. V8 lists the questions, each with a picture for the asking and one for the acting, and
 * makes from them the part's problems and a pile of pictures, of which the first is shown. The
 * riders come from competitors, which follows the order of the questions, so an entry added to one
 * needs its partner in the other. Seat says where on the plank a rider belongs, and
 * AndMouseCarriesFox makes the closing scene.
 */
namespace Kestova.Camps;

// Fox carries everybody who has been asked about.
public sealed partial class C3_L05
{
    /// <summary>
    /// Asked is where the animals stand and Floor how high, both before Large enlarges the picture.
    /// In the tuples of V8 the name Asked means a node as well: q.Asked is the picture, the bare
    /// word this number.
    /// </summary>
    const float Asked = 225, Floor = -190;

    /// <summary>
    /// One rider for each question, in the same order; the question about the tree has the monkey
    /// who sits beside it. The fish is in twice, and the closing scene skips the first one. There
    /// the places within 100 of the middle are dropped, because Fox sits in it.
    /// </summary>
    static readonly Sprite[] competitors = ["🐟", "🐎", "🐟", "🐸", "🐍", "🐒", "🐄", "🐇", "🐌", "🐘", "🐦"];

    /// <summary>On Fox's plank four sit side by side, then three on top of them, two and one.</summary>
    public static Vector2 Seat(int number)
    {
        // first is the number of the row's first rider, and (3 - row) / 2 is half the row's width
        // in steps of 96, which centres it. Numbers 0 and 3 come to x -144 and 144 at height 0,
        // number 5 to 0 at height 84, and number 9 to 0 at height 252.
        var (row, first) = number switch { < 4 => (0, 0), < 7 => (1, 4), < 9 => (2, 7), _ => (3, 9) };
        return new((number - first - (3 - row) / 2f) * 96, row * 84);
    }

    static Node Carried() => Plank(0, 0, 400, 26);

    /// <summary>
    /// Still and acted pictures need nodes of their own, because Moves, Turns and the like alter
    /// the node they are called on. The last two numbers of Moves are its start and its length: the
    /// flying fish is up at .5 and falls from .6 to .9, so the splash and its sound wait for .9.
    /// </summary>
    public Node V8()
    {
        // What is asked about stands there, and a right answer is acted.
        (string Line, bool Can, string Why, Backdrop Place, Node Asked, Node Acts)[] questions =
        [
            ("Can a fish swim? Yes, it can!", true, "", new(Place.Garden), InTheBath(Fish()), InTheBath(Fish())),
            ("Can a horse run?", true, "Look again! A horse can run fast.", new(Place.Farm),
                Friend("🐎", Asked, size: .82f, y: Floor),
                AsOne(Friend("🐎", Asked, Pose.Run, .82f, Floor).AtIt().Moves(Asked - 190, Floor, .1f, .7f).Moves(Asked, Floor, .9f, 1), Pic("💨", Asked + 330, -90, 250).Comes(.2f))),
            ("Can a fish fly?", false, "No, it can't. A fish can swim.", new(Place.Garden, Mood.Evening),
                InTheBath(Fish()),
                AsOne(
                    // It falls back on its nose.
                    InTheBath(Fish().Moves(Asked, 420, 0, .5f).Moves(Asked, 90, .6f, .3f).Turns(70, .3f, .4f)),
                    Pic("💦", Asked, 90, 400).Comes(.9f).Sounds("fx:splash", .9f).Leaves(1.9f))),
            ("Can a frog read a book?", false, "No, it can't. A frog can jump!", new(Place.River),
                Friend("🐾🐸", Asked, size: 1.1f, y: Floor),
                // It tries it on.
                AsOne(Friend("🐾🐸", Asked, size: 1.1f, y: Floor).Feels(Feeling.Surprised), Pic("📖", Asked, 620, 330).Turned(180).Moves(Asked, 300, .1f, .5f))),
            // Somebody throws it gloves.
            ("Can a snake clap?", false, "No, it can't. It has no hands!", new(Place.Desert),
                Friend("🐍", Asked, size: 1.3f, y: Floor),
                AsOne(Friend("🐍", Asked, size: 1.3f, y: Floor).Feels(Feeling.Surprised), Pic("🧤", Asked + 280, 620, 260).Moves(Asked + 280, -90, .1f, .5f))),
            ("Can a tree jump?", false, "No, it can't. It has no legs!", new(Place.Beach),
                AsOne(Pic("🌴", Asked - 60, 140, 760), Pic("🐒", Asked + 200, -70, 330)),
                AsOne(
                    Pic("🌴", Asked - 60, 140, 760),
                    Pic("🐒", Asked + 200, -70, 330).Bobs(0, 150, .1f, .4f).Sounds("fx:bounce", .9f),
                    // Somebody else has jumped.
                    Oval(Asked + 20, 270, 100, 100, "#B07A4E", "#6B432B").Moves(Asked + 190, 115, .7f, .3f).Sounds("fx:tap", 1))),
            ("Can a cow walk?", true, "Look again! A cow has four legs. It can walk.", new(Place.Street),
                Pic("🐄", Asked + 60, 60, 520),
                Pic("🐄", Asked + 60, 60, 520).Moves(Asked - 150, 60, .1f, 1.9f).Wobbles(4, .1f).Wobbles(4, 1)),
            ("Can a rabbit jump?", true, "Look again! A rabbit can jump.", new(Place.Hills),
                AsOne(Near("fence", Asked + 60, -110, 480), Friend("🐇", Asked - 260, size: 1, y: Floor)),
                AsOne(
                    Near("fence", Asked + 60, -110, 480),
                    Friend("🐇", Asked - 260, Pose.Jump, 1, Floor).Moves(Asked + 60, 180, 0, .4f).Moves(Asked + 290, Floor, .4f, .4f).Sounds("fx:bounce", .8f))),
            // Its house would like to be there sooner.
            ("Can a snail run fast?", false, "No, it can't. A snail is slow.", new(Place.SchoolYard),
                AsOne(Finish(), Friend("🐌", Asked + 80, size: 1.1f, y: Floor)),
                AsOne(Finish(), Friend("🐌", Asked + 80, size: 1.1f, y: Floor).Feels(Feeling.Effort).Moves(Asked + 50, Floor, .2f, 2), Pic("💦", Asked + 60, 330, 170).Comes(.3f))),
            ("Is an elephant strong?", true, "Look again! An elephant can carry a tree.", new(Place.Jungle),
                AsOne(Pic("🌳", Asked - 280, 50, 480), Pic("🐘", Asked + 130, 60, 620)),
                // Held with the trunk.
                AsOne(Pic("🌳", Asked - 280, 50, 480).Moves(Asked - 370, 60, .1f, .8f).Turns(80, .1f, .8f), Pic("🐘", Asked + 130, 60, 620).Turns(-6, .1f, .5f))),
            ("Can a bird fly?", true, "Look again! A bird has wings. It can fly.", new(Place.Street, Mood.Evening),
                AsOne(Pic("🚗", Asked - 190, 0, 380), Pic("🐦", Asked + 140, -30, 400)),
                AsOne(
                    Pic("🚗", Asked - 190, 0, 380),
                    Friend("🐦", Asked + 140, Pose.Fly, .7f, Floor).Floating().Moves(Asked - 150, 120, 0, .5f).Bobs(0, 40, .6f, .6f))),
        ];
        // The first question tells its own answer and has an empty Why, which Ask gets as null.
        var part = new C3_L05_V8
        {
            isTutorial = true,
            rightClip = Spoken("You are right!"),
            problems = [.. questions.Select(q => Ask(q.Line, q.Can ? "Yes" : "No", q.Why == "" ? null : q.Why))],
            riders = [.. competitors.Select(who => Later(Pic(who, 0, 0, 125)))],
        };
        // AsOne wraps what is acted, because Large writes a new position: given the bare cow, it
        // would overwrite the place where she stands. The shadow lies under the asked picture
        // only.
        var pictures = questions.Select(q => Group("picture", 0, 0, 0, 0, Landscape(q.Place, 1.25f, 0, 60),
            Large(Named("asked", AsOne(Oval(Asked, Floor + 6, 460, 50, Color.Ink.Fade(.14f)), q.Asked))), Later("acts", Large(AsOne(q.Acts))))).ToArray();
        pictures.ShowOnly(0);
        // Fox and the plank share x -700, and the plank's size of 1.2 widens the steps of Seat
        // from 96 to about 115. The words on the two buttons must be spelled like the answers
        // given to Ask.
        return WithCounter(Scene(part,
            Group("pictures", 0, 0, 0, 0, pictures),
            Carrying("fox", .74f, -420, -700),
            Group("plank", -700, -56, 0, 0, [Carried(), .. part.riders]).Sized(1.2f),
            Says("Yes", 260, Color.Green, "👍"),
            Says("No", 90, Color.Orange, "👎")), part, AndMouseCarriesFox())
            .Ends("mouse", "I'm strong, too! I can carry you all!");

        // As large as the friends leave room for.
        static Node Large(Node who)
        {
            (who.Position, who.Zoom) = (new(-194, -125), 1.35f);
            // Asked comes to 225 * 1.35 - 194, about 110, and Floor to about -382. The node itself
            // is altered and handed back, not a copy.
            return who;
        }
        // The pole is 448 to the left of where the snail starts, and in two seconds she does 30 of
        // it.
        static Node Finish() => AsOne(Pill("pole", Asked - 368, 30, 14, 440, "#8A93A6"), Pic("🏁", Asked - 282, 170, 180));
        static Node Fish() => Pic("🐟", Asked, 110, 360);
        // The fish is handed in, so that one which already has its leap and fall can be put into
        // the same bath.
        static Node InTheBath(Node fish) => Bath(Asked, -50, 720, fish);

        // Uses part, so it can be called only after part has been assigned.
        Node Says(string word, float y, Color color, Sprite thumb) => AnswerButton(word, 800, y, 270, 130, color, thumb).Calls(part.ButtonClick);
    }

    // All of them on one long plank, and Mouse below.
    static Node AndMouseCarriesFox() => View(Place.SchoolYard, Mood.Evening, 1.4f, 0, 60,
        new Confetti(),
        Friend("owl", -690, Pose.Clap, .52f, -350).Feels(Feeling.Surprised),
        Friend("panda", 690, Pose.Clap, .52f, -350),
        Carrying("mouse", 1.3f, -535),
        AsOne(
        [
            Plank(0, 60, 1800, 40),
            Friend("fox", 0, Pose.SitOnTheGround, .6f, 75).Floating().Feels(Feeling.Surprised),
            .. competitors.Skip(1).Zip(SideBySide(12, 158).Where(x => Math.Abs(x) > 100), (who, x) => Pic(who, x, 160, 180)),
        ]).Wobbles(5, .3f).Wobbles(5, 1.5f));
}
