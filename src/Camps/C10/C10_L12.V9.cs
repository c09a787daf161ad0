/*
 * Builds a quiz of ten riddles, each answered by one word out of four, with one scene for the
 * riddle and a second in which the word has come true for Jun. A CardQuizPart is made first, By
 * gets it along with a lambda that builds the pages, and WithCounter takes that result, the same
 * part and a closing party. Ends then adds Jun's last words to the whole. Gavel and InSpace, used
 * in the scenes, are members of the same class.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Whatever word is found, Jun is in the middle of it. At the end he knows what he's going to be.
public sealed partial class C10_L12
{
    /// <summary>
    /// Eight of the answers are the entries of Words, in another order. The other two, "because"
    /// and "yet", come from the sentences in Phrases. An answer has to be spelt exactly like one of
    /// its four choices: "grow up", with its space, is the second of "cook", "grow up", "dance",
    /// "travel". Whoever changes a word in the lesson has to change it here in both places.
    /// </summary>
    public Node V9()
    {
        // By and WithCounter must get one and the same part, so it is kept in a variable. A second
        // new CardQuizPart for the counter would know nothing of the quiz that By was given.
        var part = new CardQuizPart();
        // Each Becomes holds the riddle, the answer, Jun's reply and the four choices, then the
        // riddle's scene and, last, the scene of the answer. Swapping the two scenes would give
        // the answer away. The closing View repeats props from earlier: Fox's hat and Bear's bow
        // from V1, Grandma's drum from V3. Jun has a helmet in his hands and a pilot's cap on his
        // head, because he picks more than one job.
        return WithCounter(By(part, () => AskOnPages(Place.Street, "jun",
            Becomes("Who's going to float above us?", "astronaut", "Hello down there! Is it raining?", ["judge", "dancer", "astronaut", "chef"],
                View(Place.Hills, Mood.Night, 1.3f, Now(Pose.PointUp), Pic("🚀", 110, -60, 620)),
                Page(Place.Space, Pic("🌏", -500, -230, 640), InSpace(Friend("jun", 240, Pose.Fly, 1.4f, -480)).Bobs(0, 60, .1f).Bobs(0, 60, 1).Meant())),
            Becomes("Whose best friend is a computer?", "programmer", "It never forgets my birthday.", ["programmer", "judge", "chef", "dancer"],
                View(Place.Laboratory, Mood.Day, 1.3f, Now(Pose.Wave), Friend("robot", 110, Pose.Beckon, 1.3f, -420)),
                View(Place.Party, Mood.Evening, 1.2f, Friend("jun", -430, Pose.Type, 1.35f, -420), Friend("robot", 480, Pose.Carry, 1.5f, -420, "🎂"))),
            Becomes("Two people are shouting. Who says who's right?", "judge", "I say: share the pie, and wash up together!", ["chef", "dancer", "astronaut", "judge"],
                View(Place.Library, Mood.Day, 1.2f, Friend("fox", -560, Pose.Shout, 1.35f, -420), Pic("🥧", -200, -300, 250), Friend("zarir", 190, Pose.Shout, 1.35f, -420)),
                View(Place.Library, Mood.Evening, 1.3f, Friend("fox", -620, Pose.Eat, 1.15f, -420, "🥧"), Friend("jun", 0, Pose.PointUp, 1.4f, -420, Gavel).Wearing("curly #F4F1EA"), Desk(0), Friend("zarir", 620, Pose.Eat, 1.15f, -420, "🥧"))),
            Becomes("Who wears the tallest hat in the kitchen?", "chef", "A mouse lives in it.", ["judge", "chef", "dancer", "astronaut"],
                View(Place.Kitchen, Mood.Day, 1.3f, Now(Pose.Think), Pic("🧢", -230, -290, 280), Pic("cooks-hat", 60, -270, 300), Pic("space-helmet", 350, -280, 280)).Bare(Furnishing.Stove),
                View(Place.Restaurant, Mood.Evening, 1.3f, Friend("jun", -60, Pose.Cook, 1.35f, -430, wears: "cooks-hat"), Friend("mouse", 640, Pose.Laugh, 1.6f, -430, wears: "cooks-hat"))),
            Becomes("Who tells jokes with his feet?", "dancer", "My left foot is the funny one.", ["dancer", "judge", "programmer", "chef"],
                View(Place.Theatre, Mood.Day, 1.2f, Now(Pose.Think), Pic("🩰", 130, -180, 480)),
                View(Place.Theatre, Mood.Night, 1.3f, Spotlight(100), Friend("jun", 100, Pose.Dance, 1.45f, -410).Bobs(0, 50, .1f).Bobs(0, 50, .9f), Friend("bear", -560, Pose.Laugh, 1.35f, -430))),
            Becomes("New towns, new food, new friends! What do you do?", "travel", "This bus is very slow, but it's soft.", ["cook", "grow up", "travel", "dance"],
                View(Place.Airport, Mood.Day, 1.2f, Now(Pose.Wave), Pic("🗺️", 120, -70, 620)),
                View(Place.Desert, Mood.Evening, 1.3f, Friend("jun", 60, Pose.RideAHorse, 1.35f, -420, "🐪"), Pic("🧳", -560, -270, 330))),
            Becomes("One day you'll be as tall as Dad. What do children do?", "grow up", "Look, Dad! We can share our trousers.", ["cook", "grow up", "dance", "travel"],
                View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("jun", -560, Pose.PointUp, .95f, -420), Friend("dad", 60, Pose.Wave, 1.35f, -430)),
                View(Place.LivingRoom, Mood.Day, 1.3f, Friend("dad", -420, Pose.Head, 1.2f, -430).Feels(Feeling.Surprised), Friend("jun", 330, Pose.Cheer, 1.1f, -430).Grows(1.5f, .2f, 1.2f))),
            Becomes("I'll be a pilot … I love clouds. Which word is missing?", "because", "And because the seats are small.", ["but", "or", "yet", "because"],
                View(Place.Hills, Mood.Evening, 1.3f, Friend("jun", -360, Pose.PointUp, 1.4f, -420, wears: "peaked-cap"), Near("cloud", 190, 280, 520)),
                Sky(Mood.Day, Plane("jun", "peaked-cap", 1.25f).At(0, 0).Bobs(0, 50, .1f, .7f))),
            Becomes("I can't buy an ice cream without a crowd. What am I?", "famous", "No, Pip! They want my photo.", ["silent", "late", "famous", "bald"],
                View(Place.Street, Mood.Day, 1.3f, Friend("jun", -560, Pose.Eyes, 1.35f, -420), Friend("mouse", -190, Pose.TakeAPhoto, 1.45f, -430), Friend("rabbit", 60, Pose.TakeAPhoto, 1.1f, -430), Friend("panda", 315, Pose.TakeAPhoto, 1.1f, -430)),
                View(Place.Street, Mood.Night, 1.3f, Spotlight(0), Oval(0, -400, 900, 130, "#E5484D", "#B8323A"), Friend("jun", 0, Pose.Wave, 1.45f, -400).Wears("👑", 0), Friend("mouse", -600, Pose.TakeAPhoto, 1.6f, -430), Friend("pip", 560, Pose.Cheer, 1.4f, -430).Wears("👑", 0))),
            Becomes("Seven jobs, and I don't know … Which word is missing?", "yet", "Wait! Now I know!", ["yet", "ago", "already", "never"],
                View(Place.Park, Mood.Rain, 1.3f, Friend("jun", -480, Pose.Shelter, 1.35f, -420), Pic("cooks-hat", -60, -290, 280), Pic("space-helmet", 240, -290, 280)),
                View(Place.Park, Mood.Evening, 1.5f, Friend("jun", 0, Pose.Jump, 1.4f, -420).Bobs(0, 80, .1f).Bobs(0, 80, .9f))))), part,
            // Everybody does what was dreamt in the beginning, and Grandma has her drum.
            View(Place.Theatre, Mood.Evening, 1.15f,
                new Confetti(),
                Spotlight(0),
                Friend("fox", -760, Pose.Hold, .95f, -400, "🥧", "cooks-hat"),
                Friend("grandma", -400, Pose.Drum, 1, -420),
                Friend("jun", 20, Pose.Juggle, 1.25f, -400, "space-helmet", "peaked-cap"),
                Friend("bear", 450, Pose.Dance, 1, -410).Wears("🎀", 0),
                Friend("pip", 780, Pose.Sing, 1, -420).Wears("👑", 0)))
            .Ends("jun", "I'm going to be everything! One job for each day.");

        // Keeps Jun at the same spot and size in five of the riddle scenes, so that only his pose
        // changes. At -600 he leaves room for the thing he looks at: the rocket, 620 wide around
        // 110, begins at -200. Riddles that need him elsewhere or smaller, as beside Dad at .95,
        // call Friend themselves.
        static Node Now(Pose pose) => Friend("jun", -600, pose, 1.35f, -420);
    }
}
