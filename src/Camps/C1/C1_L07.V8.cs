/*
 * Builds a closing quiz in which a sentence describes a toy and the child finds it on a page. V8
 * hands ten pages to the part's OnPages, then adds an open chest, the ten toys and the front of
 * the chest to the same quiz. Each toy carries the number of an answer, so the order of the toys
 * has to follow the order of the pages. WithCounter joins quiz, part and the closing picture from
 * FoxInTheBox.
 */
namespace Kestova.Camps;

// The toys are all over the place. One after the other goes back into the box, and Fox, too.
public sealed partial class C1_L07
{
    public Node V8()
    {
        // Passes NearFeet where Friend takes its height, so the figures made here share one ground
        // line. The pages give only x, pose and size.
        static Node Who(string who, float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, NearFeet, holds);
        // These three are kept in variables because each is used twice: as a figure on its page
        // and as the `of` of an Instead. Both uses must mean the same node, so a second call of
        // Who wouldn't do.
        Node fox = Who("fox", -400), dancer = Who("mei", 770, Pose.Wave), kicker = Who("pip", 770);

        var part = new C1_L07_V8();
        // The second text of a page must be the name of a Thing or Spot on it. Each page offers
        // three words: where a person takes up the room, Or names the missing ones, so the ball
        // page has one Spot and two words in Or. Times within a page belong together, too: the
        // ball's second move starts at 1.9 and lasts .3, and its bounce sounds at 2.2.
        var quiz = part.OnPages(Place.LivingRoom,
            new("I see a robot. Do you?", "robot", Close(Place.LivingRoom, Thing("kite", Kite, -260),
                Spot("robot", 210, -90, 440, 680, Who("robot", 210, size: 1.35f), Who("robot", 210, Pose.Dance, 1.35f), Friend("🐈", 210, Pose.Sit, .6f, 320)), Thing("ball", "⚽", 750, 320))),
            new QuestionPage("Fox sleeps with it. It's soft.", "teddy", Close(Place.Bedroom, Mood.Night, 100, fox,
                Thing("teddy", Teddy, 260, 430, new Instead { of = fox }, Who("fox", 100, Pose.Hold, 1.35f, Teddy).Feels(Feeling.Asleep), Pic("💤", 460, 250, 230).Comes(.3f)), Thing("doll", Doll, 750, 380))).Or("puzzle"),
            new("It flies, and it has a tail.", "kite", Close(Place.Hills, Thing("train", Train, -260),
                Thing("kite", Kite, 220, 480, Pic(Kite, 220, -184, 480).Floating().Moves(260, 190, .1f, .8f), Friend("🐁", 420, Pose.Fly, .9f, -330).Moves(500, -110, .1f, .8f)), Thing("robot", Doing("robot", Pose.Stand), 760, 400))),
            new("Choo, choo! What is it?", "train", Close(Place.Kitchen, Mood.Day, 200, Thing("yo-yo", TheYoYo, -260, 310),
                Thing("train", Train, 230, 520, Pic(Train, 230, -176, 560).Moves(130, -190, .1f, 1), Pic(Teddy, 330, 130, 260).Moves(230, 130, .1f, 1), Pic("☁️", 20, 250, 260).Comes(.3f)), Thing("doll", Doll, 770))),
            new QuestionPage("She has a little sister inside.", "doll", Close(Place.Garden, dancer,
                Thing("doll", Doll, 280, 430, new Instead { of = dancer }, Who("mei", 690, Pose.Dance, 1.3f).Feels(Feeling.Laughs),
                    Dolls.Doll(230, -170, 540, Pic(Doll, 0, Dolls.Within(540), 320)).Opens(.2f), Pic("🎶", 60, 330, 190).Comes(.3f)), Thing("teddy", Teddy, -370, 320))).Or("yo-yo"),
            new("One piece, two pieces! It's green.", "puzzle", Close(Place.LivingRoom, Mood.Evening, Thing("teddy", Teddy, -260, 320),
                // It was his nose.
                Thing("puzzle", Puzzle, 220, 430, Pic(FoxPuzzle, 220, -80, 680).Floating(), Pic(Puzzle, 560, 260, 270).Moves(218, -192, .2f, .5f).Sounds("fx:pop", .7f)), Thing("car", "🚗", 780, 310))),
            new("It goes up and down.", "yo-yo", Close(Place.Forest, Mood.Evening, 200, Thing("puzzle", Puzzle, -260, 310),
                Thing("yo-yo", TheYoYo, 220, 430, Cord("#E8475B", 9, new(220, 600), new(220, 60)),
                    AsOne(Friend("🐾🐸", 220, Pose.Sit, .7f, 20), Pic(TheYoYo, 220, -110, 430).Floating()).Bobs(0, 170, .1f, .3f).Bobs(0, 170, .8f, .3f)), Thing("train", Train, 760))),
            new QuestionPage("Kick it!", "ball", Close(Place.Park, Mood.Evening, kicker,
                // It fills its place, so it is seen smaller.
                Spot("ball", 220, -219, 300, 300, Pic("⚽", 220, -285, 165), new Instead { of = kicker }, Who("pip", -160, Pose.Kick, 1.3f).AtIt().FacingRight(), Who("fox", 470, Pose.Head, .95f).Feels(Feeling.Surprised),
                    Pic("⚽", 220, -221, 330).Floating().Moves(230, 190, .1f, 1.4f).Moves(470, 240, 1.9f, .3f).Sounds("fx:bounce", 2.2f), Pic("💨", 40, -120, 230).Comes(.2f)))).Or("puzzle", "doll"),
            new("It's red. Beep, beep!", "car", Close(Place.Street, Mood.Night, 100, Thing("robot", Doing("robot", Pose.Stand), -270, 400),
                Thing("car", "🚗", 220, 520, Friend("mouse", 220, Pose.Cheer, .9f, -110).Floating(), Pic("🚗", 220, -200, 600).Bobs(0, 50, .05f, .15f).Bobs(0, 50, .45f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
                Thing("yo-yo", TheYoYo, 770, 310))),
            // He has so many needles.
            new("Don't pop it!", "balloon", Close(Place.Garden, Mood.Night, Thing("teddy", Teddy, -260, 320),
                Thing("balloon", "🎈", 220, 480, Friend("🦔", 200, Pose.PointUp, 1.2f, -430).Moves(200, -260, .1f, .9f).Feels(Feeling.Surprised), Pic("🎈", 400, 60, 420).Moves(400, 230, .1f, .9f)), Thing("puzzle", Puzzle, 760, 320))));

        // The order is that of the pages above, from robot to balloon. A new page needs its toy at
        // the same position here.
        Sprite[] home = [Robot, Teddy, Kite, Train, Doll, Puzzle, TheYoYo, "⚽", "🚗", "🎈"];
        quiz.Add(Pic("open chest", -760, -270, 430));
        // Two rows of five, with odd toys 24 lower and each one tilted by its index, so the heap
        // looks the same on each run. Toy 7 lies at x -845 + 2 * 42 = -761 and y -150 + 70 - 24 =
        // -104, turned by 259 % 50 - 25 = -16. It carries answer 8, because answers count from 1.
        foreach (var (i, toy) in home.Index()) quiz.Add(Named($"toy {i}", Pic(toy, -845 + i % 5 * 42, -150 + i / 5 * 70 - i % 2 * 24, 120).Turned(i * 37 % 50 - 25)).With(answer: i + 1));
        // It has the place and size of the open chest and is added after the toys, which therefore
        // lie between the two.
        quiz.Add(FrontOfTheChest(-760, -270, 430));
        return WithCounter(quiz, part, FoxInTheBox()).Ends("pip", "Good night, toys! Good night, Fox!");
    }

    // His tail didn't fit in.
    static Node FoxInTheBox() => View(Place.LivingRoom, Mood.Night, 1.4f, 0, 60,
        new Confetti(),
        Pic("soft light", 130, -60, 1500),
        Pic(Tail, 560, -60, 400).Turned(-20).Wobbles(9, .4f).Wobbles(9, 1.3f),
        ClosedChest(130, -100, 900),
        Friend("🐈", 100, Pose.Sleep, 1, 225).Floating(),
        Friend("pip", -620, Pose.Wave, 1.3f, -440));
}
