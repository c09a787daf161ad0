/*
 * Builds a quiz in which a line is heard, the child touches the animal it fits, and Cow then
 * imitates that animal. V8 makes one page per question through Copies, and the animals on it come
 * from Animal or Frog, each with its own picture for when it is found. Copies hangs Cow's
 * imitation on the right animal alone, so the two belong to the same success. The name of a spot
 * and the answer string of its page must therefore agree exactly.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Cow hears what everybody says, and tries to be like them.
public sealed partial class C1_L13
{
    /// <summary>
    /// Ground height shared by Cow and the animals. An animal's centre lies at Feet + size * .45,
    /// so a size of 330 gives -400 + 148.5 = -251.5; larger animals get a higher centre and still
    /// stand on the same ground.
    /// </summary>
    const float Feet = -400;

    /// <summary>She is a sheep now.</summary>
    static Node Wool(float x, float y) => AsOne(
        new (float X, float Y)[] { (-110, 40), (0, 70), (110, 40), (-130, -60), (130, -60), (-60, -110), (60, -110), (0, -20) }.Select(w => Oval(x + w.X, y + w.Y, 170, 150, "#FFFFFF", "#E3E6F2")));

    /// <summary>Somebody who can be found: where the feet stand, and how large.</summary>
    static Node Animal(Sprite who, float x, float size, params IEnumerable<IPiece?> does) =>
        Kit.Spot(who.Name, x, Feet + size * .45f, size, size * .95f, Pic(who, x, Feet + size * .45f, size), does.Any() ? does : [Pic(who, x, Feet + size * .45f, size)]);

    /// <summary>
    /// Uses the same centre as the still picture in Animal, so x and size must equal those of the
    /// animal it is given to, or it would jump aside when found.
    /// </summary>
    static Node Jumping(Sprite who, float x, float size) => Pic(who, x, Feet + size * .45f, size).Bobs(0, 90, .1f).Bobs(0, 90, .8f);

    /// <summary>Cow listens, and then she copies whoever was found.</summary>
    static QuestionPage Copies(string line, string answer, Backdrop where, float zoom, float cow, Node[] does, params IEnumerable<Node> animals)
    {
        // Kept in a variable because Instead has to point at this very node.
        var listens = Cow(cow, Pose.Listen, 1.1f, Feet);
        // Spread once into an array, so the animal that is searched for and changed is the same
        // node that goes into the view.
        Node[] all = [.. animals];
        // Throws when no animal bears the answer's name, so a misspelt answer fails while the page
        // is built. If two share the name, the first one counts.
        var right = all.First(a => a.Name == answer);
        // The imitation is written in page coordinates but becomes a child of the animal, so the
        // animal's own position is taken off again. The cat at (-120, -251.5) shifts the group by
        // (120, 251.5), and Cow at -640 stays at -640 on the page.
        right["right"].Add(AsOne([new Instead { of = listens }, .. does]).At(-right.Position.X, -right.Position.Y));
        return new(line, answer, View(where, zoom, 0, 40, [listens, .. all]));
    }

    public Node V8()
    {
        var part = new C1_L13_V8();
        // An animal without an extra piece shows its still picture again when found. The horse
        // gets an empty AsOne() instead: that counts as a piece, so the fallback is skipped and no
        // second horse is drawn while Cow rides.
        var quiz = part.OnPages(part.ClickItem, Place.Farm,
            Copies("Meow! I'm small, and I like fish.", "🐈", new(Place.Garden), 1.3f, -640,
                [Cow(-640, Pose.Hold, 1.1f, Feet, "🐟").Feels(Feeling.Yummy)],
                Animal("🐈", -120, 330, Jumping("🐈", -120, 330)), Animal("🐎", 330, 560), Animal("🐖", 780, 380)),
            Copies("Quack, quack! I can swim.", "🦆", new(Place.Park), 1.5f, 640,
                [Cow(690, Pose.Fly, .95f, -500).Behind(Pic("rubber-duck", 0, 0, 0), -.55f, .4f), Pic("💦", 330, -200, 260).Comes(.4f)],
                Animal("🐕", -740, 420), Animal("🐑", -260, 420), Animal("🦆", 190, 360, Jumping("🦆", 190, 360))),
            Copies("Woof! Throw the ball!", "🐕", new(Place.Hills), 1.4f, -640,
                [Cow(-560, Pose.Jump, 1.1f, -330).Feels(Feeling.Laughs), Pic("⚽", 500, -200, 170).Floating().Moves(-300, 260, .1f, .6f)],
                Animal("🐓", -100, 330), Animal("🐕", 330, 460, Jumping("🐕", 330, 460)), Animal("🐖", 780, 420)),
            Copies("Baa! I'm soft and white.", "🐑", new(Place.Mountains), 1.3f, 640,
                [Cow(640, Pose.Cheer, 1.1f, Feet), Wool(640, -130)],
                Animal("🐖", -740, 420), Animal("🐑", -240, 480, Jumping("🐑", -240, 480)), Animal("🐸", 230, 300)),
            Copies("Neigh! I can run so fast!", "🐎", new(Place.Meadow, Mood.Evening), 1.2f, -640,
                [Friend("🐮", -500, Pose.RideAHorse, 1.1f, Feet).Moves(-300, Feet, .2f, 1.6f), Pic("💨", -800, -200, 260).Comes(.3f)],
                Animal("🐎", 0, 520, AsOne()), Animal("🐌", 440, 260), Animal("🦆", 790, 300)),
            Copies("Oink! Where is my mud?", "🐖", new(Place.Farm), 1.4f, 620,
                [Pic("mud", 600, -370, 760).Floating(), Cow(600, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Laughs)],
                Animal("🐈", -760, 330), Animal("🐖", -300, 480, Jumping("🐖", -300, 480)), Animal("🐔", 150, 330)),
            Copies("Cluck, cluck! My egg is here!", "🐔", new(Place.Farm, Mood.Evening), 1.6f, -620,
                [Pic("🥚", -620, -270, 330), Cow(-620, Pose.SitOnTheGround, 1.1f, -190).Feels(Feeling.Surprised).Wobbles(8, .3f).Wobbles(8, 1)],
                Animal("🐕", -90, 420), Animal("🐔", 340, 420, Jumping("🐔", 340, 420), Pic("🥚", 520, -350, 130).Comes(.3f)), Animal("🐑", 780, 400)),
            Copies("Ribbit! I'm green, and I jump.", "🐾🐸", new(Place.River), 1.3f, 640,
                [Cow(640, Pose.Jump, 1.1f, Feet).Moves(640, -200, .1f, .3f).Moves(640, Feet, .4f, .3f).Feels(Feeling.Happy), Pic("🪷", 640, -400, 240).Floating()],
                Animal("🐖", -760, 400), Frog(-280), Animal("🐈", 190, 330)),
            Copies("Buzz! I fly to the flowers.", "🐝", new(Place.Garden), 1.7f, -600,
                [Cow(-620, Pose.Fly, 1, -500).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Pic("🌻", -300, -230, 330)],
                Animal("🐝", 30, 380, Pic("🐝", 30, -230, 380).Floating().Moves(-200, 110, .1f, .7f)), Animal("🐈", 440, 340), Animal("🐕", 800, 400)),
            Copies("Moo! I have milk for you.", "🐄", new(Place.Hills), 1.2f, 640,
                [Cow(600, Pose.Cheer, 1.25f, Feet).Feels(Feeling.Happy), Pic("🥛", 360, -310, 200).Comes(.2f), Pic("🥛", 830, -310, 200).Comes(.4f)],
                Animal("🐓", -780, 330), Animal("🐄", -330, 560, Jumping("🐄", -330, 560)), Animal("🐈", 130, 310)));
        // What a concert!
        return WithCounter(quiz, part, View(new(Place.Farm, Mood.Night), 1.3f, 0, 40,
                Pic("🐈", -760, -250, 330), Pic("🐑", 470, -210, 440), Pic("🐓", 800, -250, 330), Pic("🐕", -430, -220, 400),
                Cow(0, Pose.Sing, 1.5f, -430).Feels(Feeling.Happy)))
            .Ends("bear", "Moo! Meow! Quack! I can say it all!");
    }

    /// <summary>
    /// Built from a Friend, which can change its pose, so it goes to Kit.Spot directly. The way
    /// down starts at .4, just when the way up (.1 + .3) has ended.
    /// </summary>
    static Node Frog(float x) => Kit.Spot("🐾🐸", x, -220, 380, 380, Friend("🐾🐸", x, Pose.Sit, .85f, Feet), Friend("🐾🐸", x, Pose.Jump, .85f, Feet).Moves(x, -150, .1f, .3f).Moves(x, Feet, .4f, .3f));
}
