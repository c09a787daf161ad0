using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// One is big, the other is the biggest: as soon as the sentence is whole, it wins its record.
public sealed partial class C9_L23
{
    public Node V8() => new C9_L23_V8().OnPages(Place.Park,
        ("This tree is tall. That one is the [tallest].", "fastest, smallest",
            AboveWords(new(Place.Park, Mood.Night), Pic("🌲", -330, -150, 420), Pic("scenery/fir", 330, -20, 700), Pic("🌙", 600, 330, 200).Floating()),
            AboveWords(new(Place.Park, Mood.Night), Pic("🌲", -330, -150, 420), Pic("scenery/fir", 330, -20, 700).Grows(1.1f, .1f, .8f), Pic("🌙", 600, 330, 200).Floating().Moves(340, 350, .4f, .5f).Wobbles(20, .9f).Wobbles(20, 1.5f))),
        ("This shoe smells bad. That one is the [worst].", "best, tallest",
            AboveWords(new(Place.Bedroom), Pic("👟", -420, -220, 330), Pic("old-boot", 60, -180, 420), Friend("fox", 560, Pose.Nose, .95f)),
            AboveWords(new(Place.Bedroom), Pic("👟", -420, -220, 330), Pic("old-boot", 60, -180, 420).Wobbles(5, .1f), Pic("🪰", 20, 150, 150).Floating().Comes(.2f).Wobbles(30, .5f), Pic("🪰", 190, 210, 150).Floating().Comes(.4f), Friend("fox", 600, Pose.SitOnTheGround, .95f).Feels(Feeling.Sick))),
        ("Bear's hat is big. Mouse's hat is the [biggest].", "smallest, slowest",
            AboveWords(new(Place.Street), Friend("bear", -330, Pose.Stand, .85f, wears: "🎩").Feels(Feeling.Proud), Friend("mouse", 330, Pose.Stand, .9f), Pic("🎩", 330, 200, 560).Floating()),
            AboveWords(new(Place.Street), Friend("bear", -330, Pose.Stand, .85f, wears: "🎩").Feels(Feeling.Surprised), Friend("mouse", 330, Pose.Cheer, .9f), Pic("🎩", 330, 200, 560).Floating().Moves(330, 330, .1f, .3f).Moves(330, 200, .5f, .2f), Pic("🐦", 330, 470, 170).Floating().Comes(.8f))),
        ("This chick is young. The egg is the [youngest].", "oldest, fastest",
            AboveWords(new(Place.Farm), Pic("🐥", -330, -180, 420), Pic("🥚", 330, -190, 380).Wobbles(7, .8f)),
            AboveWords(new(Place.Farm), Pic("🐥", -330, -180, 420), Pic("🐣", 330, -170, 460).Wobbles(7, .3f), Pic("💛", 560, 130, 170).Floating().Comes(.5f))),
        ("My cake is good. Grandma's is the [best].", "worst, slowest",
            AboveWords(new(Place.Kitchen), Friend("mei", -640, Pose.Stand, .9f), Pic("🧁", -330, -240, 260), Friend("grandma", 640, Pose.Stand, .9f), Pic("🎂", 230, -130, 480)).Bare(),
            AboveWords(new(Place.Kitchen), Friend("mei", -80, Pose.Eat, .9f, holds: "🍰").Feels(Feeling.Yummy), Pic("🧁", -430, -240, 260), Friend("grandma", 640, Pose.Cheer, .9f), Pic("🎂", 290, -130, 480)).Bare()),
        ("Dad's joke is old. Grandpa's is the [oldest].", "youngest, tallest",
            AboveWords(new(Place.Garden), Friend("dad", -430, Pose.Laugh, .85f), Friend("grandpa", 60, Pose.Explain, .85f)),
            AboveWords(new(Place.Garden), Friend("dad", -430, Pose.Laugh, .85f), Friend("grandpa", 60, Pose.Cheer, .85f), Friend("🦕", 1300, Pose.Cheer, .95f).Moves(600, Ground, .1f, .7f))),
        ("This bus is slow. That one is the [slowest].", "fastest, strongest",
            AboveWords(new(Place.Street), Pic("🚌", -400, -110, 560), Pic("🚌", 330, -110, 560), Pic("🕸️", 480, 60, 230).Floating(), Pic("🐌", -20, -260, 230)),
            AboveWords(new(Place.Street), Pic("🚌", -400, -110, 560).Moves(-1600, -110, .3f, 1.6f), Pic("🚌", 330, -110, 560), Pic("🕸️", 480, 60, 230).Floating(), Pic("🐌", -20, -260, 230).Moves(-260, -260, .1f, 2.4f), Pic("💤", 330, 300, 200).Floating().Comes(.4f))),
        ("My spoon is small. The ant's is the [smallest].", "biggest, oldest",
            AboveWords(new(Place.Kitchen), Friend("mouse", -400, Pose.Hold, 1.1f, holds: "🥄"), AntsMeal(false)).Bare(),
            AboveWords(new(Place.Kitchen), Friend("mouse", -400, Pose.Hold, 1.1f, holds: "🥄").Feels(Feeling.Surprised), AntsMeal(true)).Bare()),
        ("Dad's tea is strong. Grandma's is the [strongest].", "slowest, smallest",
            AboveWords(new(Place.LivingRoom), Friend("dad", -560, Pose.Drink, .85f, holds: "☕"), Friend("grandma", 600, Pose.Stand, .85f), Pic("🍵", 190, -200, 380)),
            AboveWords(new(Place.LivingRoom), Friend("dad", -560, Pose.Head, .85f).Feels(Feeling.Surprised), Friend("grandma", 600, Pose.Cheer, .85f), Pic("🥄", 190, 600, 330).Floating().Moves(190, 30, .1f, .4f).Wobbles(12, .6f), Pic("🍵", 190, -200, 380))),
        ("The red car is fast. The blue one is the [fastest].", "slowest, oldest",
            AboveWords(new(Place.Hills), Pic("🚗", -400, -170, 480), Pic("🔥", 640, -170, 260).Floating().Turned(-90), Pic("🚙", 330, -170, 480)),
            AboveWords(new(Place.Hills), Pic("🚗", -400, -170, 480).Moves(-700, -170, .2f, 2), Pic("🚙", 330, -170, 480).Moves(-1500, -170, .1f, .5f), Pic("💨", 330, -170, 420).Floating().Comes(.2f), Friend("fox", 640, Pose.Head, .9f).Feels(Feeling.Surprised).Comes(.3f))));

    // Through the glass one sees the ant, and what she eats with.
    static Node AntsMeal(bool eats) => AsOne(Pic("🔍", 380, 40, 860).Floating(), Pic("🐜", 270, 120, 300).Floating().Wobbles(eats ? 12 : 0, .2f), Pic("🥄", 420, 130, 90).Floating(), eats ? Pic("🍲", 420, 20, 110).Floating().Comes(.2f) : null);
}
