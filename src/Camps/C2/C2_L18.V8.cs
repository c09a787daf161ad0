/*
 * Runs the closing quiz of ten questions and hangs up a lantern for each right answer. V8 makes a
 * C2_L18_V8 with its opening line, lets AskOnPages fill it, then adds rope and lanterns to it and
 * passes it on with the picture for the end. That picture calls Rope and Lantern again, so it
 * shows the same row of lights, complete. Ten is written in three places, as the questions, the
 * loop in V8 and the range in TheLittleKing, and these must agree.
 */
namespace Kestova.Camps;

// They play until it's dark, and each right answer lights a lantern.
public sealed partial class C2_L18
{
    public Node V8()
    {
        // One text for both, so what is written and what is spoken can't differ.
        const string line = "Good morning, park! Listen, and find them all!";
        // These have no pieces for a right answer, so they serve as wrong choices.
        static Node Who(string name, string who, float x) => Spot(name, x, -150, 380, 560, Friend(who, x, Pose.Stand, 1, NearFeet));
        static Node Bird(float x, float size = .8f) => Spot("bird", x, -240, 320, 360, Friend("🐦", x, Pose.Stand, size, NearFeet));
        Node cake = Pic("🍰", 365, -320, 230);

        // What follows a spot's look takes its place, so a thing that is to stay is given twice,
        // as the tea is. The cake is a variable since Instead must point to the node on the page:
        // it goes from the grass and comes back at the swan's beak. The first page is written as
        // new QuestionPage because Or is called on it, which a bare new doesn't allow.
        var quiz = By(new C2_L18_V8 { start_str = line, start_clip = Spoken(line) }, () => AskOnPages(Place.Park, "grandpa",
            new QuestionPage("It can swim, and it likes cake!", "swan", View(Place.Park, Mood.Day, 1.3f, 0, 60, cake, Spot("swan", 60, Pic(TheSwan, 60, -120, 660), new Instead { of = cake }, Pic(TheSwan, 60, -120, 660), Pic("🍰", -230, 130, 260)), Bird(660))).Or(Thing("fan", TheFan, 0, 340)),
            new("Careful, it's hot! Wait a little.", "tea", View(Place.Park, Mood.Day, 1.5f, 200, Thing("chess", Chess, -600, 400),
                Spot("tea", 60, Pic(Tea, 60, -170, 520), Pic(Tea, 60, -170, 520), Friend("🐦", 60, Pose.Cheer, .6f, 20).Floating(), Pic("💨", 330, 170, 230).Comes(.2f).Sounds("fx:whoosh", .2f)), Thing("fan", TheFan, 690, 340))),
            new("My grandpa is here! Where is he?", "grandpa", View(Place.Park, Mood.Day, 1.3f, -200, 60, Who("fox", "fox", -600),
                Spot("grandpa", 60, Friend("grandpa", 60, Pose.Stand, 1.3f, NearFeet), Together("mei", Pose.Hug, "grandpa", 60, 1.2f, NearFeet), Pic("❤️", 60, 380, 170).Comes(.2f)), Who("grandma", "grandma", 690))),
            new("Do you like chess? Find it!", "chess", View(Place.Park, Mood.Day, 1.6f, 100, Thing("tea", Tea, -600, 340),
                Spot("chess", 60, Pic(Chess, 60, -130, 600), Pic(Chess, 60, -130, 600), Friend("🐦", 0, Pose.Cheer, .55f, 130).Floating(), Pic("♟️", 400, -330, 230).Turned(90)), Thing("fan", TheFan, 690, 340))),
            new("Grandma opens it when she's hot.", "fan", View(Place.Park, Mood.Evening, 1.4f, Thing("tea", Tea, -180, 300),
                Spot("fan", 300, Pic(TheFan, 300, -170, 500), Friend("grandma", 300, Pose.Hold, 1.3f, NearFeet).Feels(Feeling.Content),
                    Pic(TheFan, 300, -110, 430).Wobbles(18, .1f).Wobbles(18, .8f)), Bird(780, .7f))),
            new("Where does Grandpa play chess? Read the signs!", "park", View(Place.Park, Mood.Evening, 1.3f, 200, 60, Spot("zoo", -560, -80, 520, 640, Signpost("ZOO", -560, "#3D9BE0")),
                Spot("park", 60, Signpost("PARK", 60, "#3FAE6A"), Signpost("PARK", 60, "#3FAE6A"), Friend("🐦", 60, Pose.Cheer, .6f, 265).Floating(),
                    Friend("grandpa", -260, Pose.Think, .7f, NearFeet).FacingRight(), Friend("fox", 370, Pose.Head, .7f, NearFeet).Feels(Feeling.Effort), Pic(Chess, 60, -270, 330)), Spot("shop", 690, -80, 520, 640, Signpost("SHOP", 690, "#F0705A"))).Stays()),
            new("Peep! Who is very small, and wins at chess?", "bird", View(Place.Park, Mood.Evening, 1.5f, -200, Who("fox", "fox", -600),
                Spot("bird", 60, Friend("🐦", 60, Pose.Stand, 1.2f, NearFeet), Pic("🏆", 60, -160, 520), Friend("🐦", 60, Pose.Cheer, .8f, 90).Floating(), Pic("👑", 60, 400, 130)),
                Spot("swan", 690, -190, 420, 480, Pic(TheSwan, 690, -190, 460)))),
            new("White wings on the water! It's a …", "swan", View(Place.River, Mood.Night, 1.4f, 0, 260, Flat("water", 0, -330, 2000, 560, "#3D6FC4"), Spot("boat", -600, -160, 460, 300, Near("rowing boat", -600, -170, 480)),
                Spot("swan", 60, Pic(Swims, 60, -110, 640), Pic(Swims, 60, -110, 640).Moves(-60, -110, .1f, 1), Friend("🐥", 190, Pose.Cheer, .4f, -130).Floating()),
                Spot("bird", 690, 60, 320, 360, Friend("🐦", 690, Pose.Fly, .9f, -80)))),
            new("Oh no! He's orange, and he can't win.", "fox", View(Place.Park, Mood.Night, 1.4f, Bird(-600),
                Spot("fox", 60, Friend("fox", 60, Pose.Promise, 1.1f, NearFeet).Feels(Feeling.Proud), Friend("fox", 60, Pose.Head, 1.1f, NearFeet).Feels(Feeling.Cries), Pic(Chess, 430, -270, 330)), Who("grandpa", "grandpa", 700))),
            new("<by=grandpa>I have a full cup. What's in it?", "tea", View(Place.Park, Mood.Night, 1.6f, 200, Thing("fan", TheFan, -600, 340),
                Spot("tea", 60, Pic(Tea, 60, -170, 520), Friend("grandpa", 60, Pose.Drink, 1.08f, NearFeet, Tea).Feels(Feeling.Yummy), Pic(Tea, -330, -330, 210), Pic(Tea, 430, -330, 210)),
                Thing("chess", Chess, 690, 400)))));
        // The rope is added first and so is behind its lanterns.
        quiz.Add(Rope());
        // Counted from 1, as the first right answer is to light the first lantern.
        for (var i = 1; i <= 10; i++) quiz.Add(Lantern(i).With(answer: i));
        return WithCounter(quiz, TheLittleKing()).Ends("grandpa", "Good night, park! Good night, little king!");

        // The text gets 440 by 210 within a board of 470 by 230, which leaves a margin. Being a
        // local function, it can stand after the return.
        static Node Signpost(string name, float x, Color color) => AsOne(Box(x, -220, 40, 420, 14, "#A9704A", "#7F5033"), Panel("sign", x, 110, 470, 230, color, Text(name, 130, 0, 2, 440, 210, Color.White, weight: 800)));
    }

    /// <summary>
    /// In a path y goes down, on the page it goes up. The curve sags by half of its 90, so its
    /// middle hangs at 440 - 45 = 395.
    /// </summary>
    static Node Rope() => Stroke("M 0 0 Q 960 90 1920 0", 9, "#8A5A3C").At(-960, 440);

    static Node Lantern(int i)
    {
        // From -560 in steps of 140: the fifth is at 0, the tenth at 700.
        var x = -560 + (i - 1) * 140;
        // The height follows the rope. The fifth hangs at 332, and its top at about 395 meets the
        // rope; the first has 313600 / 20000 = 15 more, in whole numbers, as the rope is higher
        // there.
        return Group($"lantern {i}", x, 332 + x * x / 20000, 0, 0, Pic("soft light", 0, 0, 260), Pic("🏮", 0, 0, 125));
    }

    /// <summary>
    /// The bird is on Grandpa's head and the crown on the bird's, all three at x 20. Move one and
    /// the others must follow.
    /// </summary>
    static Node TheLittleKing() => View(Place.Park, Mood.Night, 1.6f, 200,
        new Confetti(),
        Rope(),
        AsOne(Enumerable.Range(1, 10).Select(Lantern)),
        Friend("fox", -590, Pose.Clap, 1, -400).FacingRight().Feels(Feeling.Laughs).Looks(8, 3),
        Friend("grandpa", 20, Pose.Wave, 1, -480).Feels(Feeling.Happy),
        Friend("🐦", 20, Pose.Cheer, .38f, 125),
        Pic("👑", 20, 262, 80),
        Friend("grandma", 620, Pose.Clap, .95f, -430).Feels(Feeling.Happy),
        NearTable(),
        Pic(Chess, -300, -130, 330),
        Pic(Tea, 330, -150, 230));
}
