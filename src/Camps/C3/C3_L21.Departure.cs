/*
 * Asks ten riddles beside the plane, seats one more passenger for each right answer, and then lets
 * the plane take off. V8 fills a C3_L21_V8 part with questions and clickable items, both made from
 * the table asked, so that a question and its item share an index. Passenger and InTheCockpit draw
 * the travellers for V8 and again for TakesOff, which V8 hands to WithCounter.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With every answer one more friend climbs onto the plane. Only the suitcase stays here again.
public sealed partial class C3_L21
{
    /// <summary>
    /// Ten names for the ten riddles of V8: passenger i comes with answer i + 1, so one riddle more
    /// needs one passenger more. The index sets the seat too, x = -330 + i * 78, from -330 for pip
    /// to 372 for the fox. The plane's picture has its cockpit on the left, so pip sits nearest to
    /// the pilot.
    /// </summary>
    static readonly string[] passengers = ["pip", "rabbit", "mouse", "panda", "owl", "bear", "mei", "jun", "🐸", "fox"];

    /// <summary>They sit on its roof, from the tail to the nose.</summary>
    static Node Passenger(int i) => Friend(passengers[i], -330 + i * 78, Pose.Cheer, .3f + i % 2 * .03f, 116 + i % 2 * 14).Floating();

    // Only her head is seen.
    static Node InTheCockpit(float x, float y, Pose does) => Group("cockpit", x, y, 190, 165, new Mask { Radius = 40 }, Friend(Pilot, 0, does, .42f, -200).Floating());

    /// <summary>
    /// The seat, the window and the pilot are placed by hand on the plane's picture, so they must
    /// be moved whenever it is.
    /// </summary>
    public Node V8()
    {
        var part = new C3_L21_V8 { wrongSign = WrongSign(180) };
        (string Line, Node Answer)[] asked =
        [
            ("Open it! There is your face.", Playing("passport", -330, -235, 190, 210,
                Pic("passport", -330, -235, 210).Floating(),
                Pic("passport of 🦊", -290, -190, 480).Floating().Comes(0))),
            ("Who sits in front and flies us home?", Playing("pilot", 90, 72, 190, 180,
                InTheCockpit(90, 72, Pose.Stand),
                InTheCockpit(90, 72, Pose.Sing),
                Pic("🎶", -30, 210, 130).Comes(.2f))),
            ("It's so full! I can't close it.", Playing("suitcase", 150, -255, 220, 230,
                Pic("🧳", 150, -255, 230).Floating(),
                Pic("👕", 150, -170, 150).Floating().Moves(40, -70, .1f, .5f),
                Pic("🧦", 150, -170, 130).Floating().Moves(290, -70, .3f, .5f),
                Pic("open-suitcase", 150, -265, 310).Floating().Trembles(.1f).Trembles(.7f))),
            ("A bird has two of them, and our plane, too.", Playing("wing", 640, -130, 360, 180,
                Stretched("blue wing", 640, -130, 370, 200),
                Stretched("blue wing", 640, -130, 370, 200).Wobbles(10, 0).Wobbles(10, .8f),
                Pic("blue bird flies", 600, -60, 230).Floating().Comes(.1f))),
            ("All the planes sleep here at night.", Playing("airport", -300, 110, 380, 300,
                Pic("airport", -300, 110, 400).Floating(),
                Pic("airport", -300, 110, 400).Floating(),
                Pic("💤", -190, 310, 190).Comes(.1f))),
            ("t, t! Buy it, and you can fly.", Playing("ticket", -90, -255, 210, 150,
                Pic("🎫", -90, -255, 210).Floating(),
                Pic("🎫", -90, -255, 210).Floating().Moves(-60, -60, 0, .5f).Turns(360, 0, .9f).Moves(-90, -255, .8f, .5f))),
            ("Sit down here, please!", Playing("seat", 330, 50, 180, 200,
                Pic("💺", 330, 40, 190).Floating(),
                Pic("💺", 330, 40, 190).Floating(),
                Friend("🐁", 325, Pose.Sit, .62f, 30).Floating().Comes(.1f))),
            ("I look out, and the houses are so small.", Playing("window", 540, 60, 180, 190,
                Pic("🪟", 540, 60, 180).Floating(),
                Pic("🪟", 540, 60, 180).Floating().Grows(1.3f, 0, .3f),
                Pic("🏘️", 540, 35, 110).Floating().Comes(.3f))),
            ("It's white and soft. We fly through it.", Playing("cloud", -280, 385, 330, 170,
                Pic("scenery/cloud", -280, 385, 330).Floating(),
                Pic("✈️", -620, 330, 160).Floating().Turned(45).Moves(60, 380, .1f, 1.4f),
                Pic("scenery/cloud", -280, 385, 330).Floating())),
            ("Beep, beep! It takes us to the plane.", Playing("bus", 800, -275, 260, 200,
                Pic("🚌", 800, -270, 270).Floating(),
                Pic("🚌", 800, -270, 270).Floating().Moves(470, -270, 0, .7f).Moves(800, -270, 1.1f, .6f))),
        ];
        // Ask gets the line alone, without an answer. What ties a riddle to its item is the index
        // that the next line gives to ClickItem.
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        part.itemsList = [.. asked.Select((a, i) => a.Answer.Calls(part.ClickItem, i))];
        // Passengers come before the plane, so its body covers their lower halves. The items come
        // after it, or the seat, the window and the pilot would vanish behind it.
        return On(Place.Hills, WithCounter(Scene(part,
            [
                Landscape(new(Place.Hills), 1.2f, 0, 100),
                Runway(),
                AsOne(Enumerable.Range(0, passengers.Length).Select(i => Passenger(i).With(answer: i + 1))).At(450, 60),
                Pic("open plane", 430, 50, 1120).Floating(),
                Friend("fox", -760, Pose.Point, .95f, -390),
                .. part.itemsList,
                part.wrongSign,
            ]), part, TakesOff())).Ends("fox", "Three, two, one! Oh no! My suitcase!");
    }

    /// <summary>
    /// The same plane as in V8, now inside a group so that it flies as one. Everything keeps its
    /// distance from the plane's middle, which was 430, 50 there and is 0, 0 here: the seat goes
    /// from 330, 40 to -100, -10, the cockpit from 90, 72 to -340, 22, the passengers from 450, 60
    /// to 20, 10. Move one of them in V8 and it has to move here too.
    /// </summary>
    static Node TakesOff() => View(new(Place.Hills, Mood.Evening), 1.2f, 0, 100,
        new Confetti(),
        Runway(Mood.Evening),
        Group("flight", -60, -60, 0, 0,
            AsOne(Enumerable.Range(0, passengers.Length).Select(Passenger)).At(20, 10),
            Pic("open plane", 0, 0, 1120).Floating(),
            Pic("💺", -100, -10, 190).Floating(),
            Friend("🐁", -105, Pose.Cheer, .62f, -20).Floating(),
            Pic("🪟", 110, 10, 180).Floating(),
            InTheCockpit(-340, 22, Pose.Wave)).Turns(8, .2f, 1.5f).Moves(-130, 130, .2f, 2.5f),
        Pic("🧳", 720, -250, 420).Floating(),
        Friend("🦆", 720, Pose.Wave, .6f, -65).Floating());
}
