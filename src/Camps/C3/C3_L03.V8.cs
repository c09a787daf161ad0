/*
 * Asks ten riddles and closes with a picture of everybody asleep. V8 builds the pages inside By,
 * with a C3_L03_V8 as their part, then hands the quiz and the night picture from AllAreWarm to
 * WithCounter, and Ends adds Grandma's last words. On each page the answer is a name that one
 * Thing or Spot in the view bears as well.
 */
namespace Kestova.Camps;

// Little ones ask who they are, and at night everybody lies in Grandma's hay.
public sealed partial class C3_L03
{
    /// <summary>
    /// Mum starts at 1300, off to the right, and walks to x at an even height from .1 to .8.
    /// </summary>
    static Node Family(string mum, float x, float size) => Friend(mum, 1300, Pose.Stand, size, Feet).Moves(x, Feet, .1f, .7f);

    public Node V8()
    {
        // Both are made once, before the pages, and the lambda captures them. They stand in the
        // views of the nest and the hen.
        Node sheep = Friend("🐑", -640, Pose.Stand, .9f, Feet), alone = Friend("🐔", -600, Pose.Stand, .95f, Feet);
        // The answer has to be spelled like the Thing or Spot it means, for instance "hen" on the
        // page with the cat and the cow. Times on a page hang together: the egg leaves at .7, just
        // when the hatched chick appears and the pop sounds. The five chicks start 60 apart, from
        // -1000 to -760, and end 210 apart, from -400 to 440, all in the same time, so the row
        // spreads out as it runs.
        var quiz = By(new C3_L03_V8(), () => AskOnPages(Place.Farm, "grandma",
            // She carries it on her back.
            new("<by=🐑>My mum says baa. Who am I?", "lamb", View(Place.Meadow, Mood.Day, 1.3f, Thing("puppy", puppy, -640, 410), Thing("calf", calf, 640, 450),
                Thing("lamb", lamb, 0, 480, Friend(Lamb, -1300, Pose.Stand, 1.6f, Feet).FacingRight().Moves(0, Feet, .1f, .6f), Friend(Lamb, 60, Pose.Cheer, .6f, Feet).Moves(-40, 110, .6f, .4f)))),
            new("<by=🐄>My mum gives you milk. Who am I?", "calf", View(Place.Farm, 1.3f, 200, Thing("kitten", kitten, -600, 410), Thing("chick", TheChick, 40, 360),
                Thing("calf", calf, 600, 520, Pic("🍼", 330, -150, 470).Comes(.1f), Pic(calf, 670, -211, 420)))),
            // The mouse is larger.
            new("<by=🐈>I want to catch a mouse one day. Who am I?", "kitten", View(Place.LivingRoom, Mood.Evening, 1.3f, Thing("puppy", puppy, 600, 420), Thing("chick", TheChick, 60, 360),
                Thing("kitten", kitten, -560, 480, Friend("🐁", -1200, Pose.Stand, 1.9f, Feet).FacingRight().Moves(-660, Feet, .1f, .6f), Pic(kitten, -480, -229, 380).Moves(-300, 0, .6f, .3f).Moves(-160, -229, .9f, .3f)))),
            new("<by=🐕>I'm little, and I say woof. Who am I?", "puppy", View(Place.Playground, 1.3f, -100, Thing("lamb", lamb, -620, 420), Thing("kitten", kitten, 660, 410),
                Thing("puppy", puppy, 20, 490, Pic("🔴", -900, -210, 380).Moves(60, -230, .1f, .8f), Friend("🐕", 60, Pose.Cheer, .75f, -400).Moves(60, -60, .7f, .3f).Meant()))),
            new("<by=🐥>I'm yellow, and I was in an egg. Who am I?", "chick", View(Place.Hills, 1.3f, 100, Thing("puppy", puppy, -640, 420), Thing("lamb", lamb, 660, 420),
                Thing("chick", TheChick, 0, 480, AsOne(Enumerable.Range(0, 5).Select(i => Friend(TheChick, -1000 + i * 60, Pose.Run, .75f, Feet).FacingRight().Moves(-400 + i * 210, Feet, .1f, .9f)))))),
            new("It's a little bed in a tree. What is it?", "nest", View(Place.Forest, Mood.Evening, 1.3f, -200, sheep, Near("oak", 260, 60, 1000), Near("crown", 260, 150, 1250), Other("apple", "🍎", -60, 130, 230), Other("kite", "🪁", 580, 130, 290),
                Spot("nest", 260, 130, 270, 260, Pic(Nest, 260, 130, 290), Pic(Nest, 260, 110, 400), Friend("🐦", -1100, Pose.Fly, .8f, Feet).Moves(260, 130, .1f, .9f).Floating(), Pic("💤", 480, 330, 150).Comes(1.1f)))),
            // Her basket is much too small for her.
            new("<by=🐈>My mum says meow. Who am I?", "kitten", View(Place.Garden, Mood.Evening, 1.3f, 200, Thing("calf", calf, -620, 460), Thing("chick", TheChick, 700, 360),
                Spot("kitten", 60, -170, 460, 480, Pic(kitten, 60, -176, 475),
                    Friend("🐈", 60, Pose.Cheer, 1.5f, -330).Bobs(0, 60, .2f), Pic("🧺", 60, -230, 380), Pic(kitten, -330, -270, 280).Bobs(0, 50, .4f).Bobs(0, 50, 1)))),
            new("<by=🐄>I'm the cow's baby. Who am I?", "calf", View(Place.River, Mood.Day, 1.3f, Thing("lamb", lamb, -640, 420), Thing("kitten", kitten, 640, 410),
                Thing("calf", calf, 0, 500, Family("🐄", 170, 1.2f), Friend("🐄", -220, Pose.Cheer, .65f, Feet)))),
            new("<by=🐔>I say cluck, and I have a little chick. Who am I?", "hen", View(Place.Farm, Mood.Rain, 1.3f, -200, Thing("cat", "🐈", 60, 600), Thing("cow", "🐄", 650, 700),
                Spot("hen", -600, -210, 440, 440, alone, Friend("🐔", -600, Pose.Cheer, 1.3f, Feet), Friend(TheChick, -900, Pose.Run, .45f, Feet).FacingRight().Moves(-600, -400, .1f, .6f), Pic("💛", -600, 180, 170).Comes(.6f)))),
            new("Knock, knock! Somebody is inside. What is it?", "egg", View(Place.Farm, Mood.Evening, 1.3f, Thing("empty nest", "🪹", -620, 450), Thing("ball", "⚽", 640, 340),
                Thing("egg", "🥚", 0, 450, Pic("🥚", 0, -206, 430).Wobbles(14, 0).Leaves(.7f), Pic("🐣", 0, -170, 520).Appears(.7f).Sounds("fx:pop", .7f))))));
        // Ends is called on what WithCounter returns, so the goodbye belongs to the whole and not
        // to a single riddle.
        return WithCounter(quiz, AllAreWarm()).Ends("grandma", "Good night, little ones! Your mums are here.");
    }

    /// <summary>
    /// Four mothers lie in a row with their young in front, and the hen sleeps apart with her
    /// chick.
    /// </summary>
    static Node AllAreWarm()
    {
        // Each picture is used twice, at size 1.15 for the mother and .65 for her child. The hen
        // isn't among them because her chick has a picture of its own.
        string[] families = ["🐄", Lamb, "🐕", "🐈"];

        // Both rows step by 250: mothers at -190, 60, 310 and 560, the young 40 further right and
        // lower down. The second row is listed later, so it is drawn in front. The x of 1 given to
        // Friend doesn't matter, as At sets the place. The hay is 1330 wide around 260, from -405
        // to 925, and so reaches under both rows and the hen; a fifth family would lie at 810, on
        // top of her.
        return View(Place.Farm, Mood.Night, 1.3f, -200, 60,
        [
            Pic("soft light", 130, 0, 1700),
            Oval(260, -290, 1330, 250, "#FFD98A", "#E9B65C"),
            Friend("🐔", 760, Pose.Sleep, 1.05f, -230),
            .. families.Select((mum, i) => Friend(mum, 1, Pose.Sleep, 1.15f).At(-190 + i * 250, -120).Floating()),
            .. families.Select((mum, i) => Friend(mum, 1, Pose.Sleep, .65f).At(-150 + i * 250, -290)),
            Chick(760, Pose.Sleep, .6f, -330),
            Friend("grandma", -800, Pose.Hush, 1.05f, -420).FacingRight(),
            Pic("💤", 120, 330, 200).Comes(.8f),
        ]);
    }
}
