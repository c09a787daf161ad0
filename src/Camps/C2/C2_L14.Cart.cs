using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox brings everything home, and nothing stays as it was.
public sealed partial class C2_L14
{
    public Node V6()
    {
        static Node In(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 60, with);
        Node Food(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, PictureOf(name), x, size, then);
        static Node Fox(Pose pose = Pose.Think) => Who("fox", -640, pose, 1.15f).FacingRight();
        Node nose = Fox(Pose.Nose), hat = Fox(Pose.Head), thirsty = Fox(Pose.Beg);

        return AskOnPages(Place.Farm, "fox",
            new("It's dirty! Who needs a bath?", "potato", In(Place.Farm, Mood.Day, 0, Fox(Pose.Nose), Food("herb", -210, 310),
                Thing("potato", Dirty, 230, 400, Pic("🥔", 200, 0, 330).Floating().Wobbles(8, .1f).Wobbles(8, .8f), Pic("🛁", 230, -190, 620), Pic("🫧", 480, 130, 220).Comes(.2f)), Food("corn", 750, 330))),
            new("One coat, two coats, and wet eyes!", "onion", In(Place.Farm, Mood.Day, 200, Fox(), Food("pot", -260, 300),
                Food("onion", 230, 420, Pic("🧅", 230, -230, 420).Moves(90, -230, .1f, .4f), Pic("🧅", 230, -270, 320).Moves(390, -280, .1f, .4f), Pic("🧅", 230, -310, 220).Moves(610, -325, .1f, .4f)), Food("corn", 790, 290))),
            new("It has so many yellow teeth!", "corn", In(Place.Garden, Mood.Day, 0, Fox(), Food("onion", -200, 310),
                // They bite.
                Food("corn", 230, 470, Pic("🌽", 230, -200, 560).Moves(-380, -170, .2f, .5f).Wobbles(9, .8f), Pic("💥", -420, 60, 230).Floating().Comes(.8f)), Food("soup", 750, 330))),
            new("Is it grass? Mmm, no! It smells good!", "herb", In(Place.Meadow, Mood.Day, 100, nose, Food("potato", -200, 310),
                Food("herb", 230, 400, new Instead { of = nose }, Fox(Pose.Hold).Gets("🌿", .1f).Does(Pose.Sneeze, .7f), Pic("🌿", 230, -230, 400).Moves(800, 200, 1, .5f), Pic("💨", -260, 60, 260).Floating().Comes(1.1f)), Food("onion", 750, 320))),
            new("Is it a red hat? No, it's heavy!", "pot", In(Place.Farm, Mood.Evening, 0, hat, Food("corn", -200, 320),
                Food("pot", 230, 430, new Instead { of = hat }, Who("fox", 130, Pose.Dance, 1.35f).Wears("pot", 0), Pic("⭐", 430, 300, 150).Floating().Comes(.3f), Pic("⭐", -130, 290, 110).Floating().Comes(.5f)), Food("herb", 750, 320))),
            new("Is it orange juice? No, it's hot!", "soup", In(Place.Farm, Mood.Night, 200, thirsty, Food("potato", -200, 310),
                Food("soup", 230, 430, new Instead { of = thirsty }, Who("fox", 130, Pose.Shout, 1.4f).Feels(Feeling.Spicy), Pic("🔥", 490, 70, 330).Floating().Comes(.3f), Pic("soup", -480, -300, 300)), Food("onion", 790, 290))))
        .After(
            ([("fox", "Splish, splash! I wash the potato.")], View(new(Place.Farm), 1.5f, 0, 60,
                Friend("fox", -380, Pose.Wash, 1.5f, -500).FacingRight(), Pic("🥔", 270, 90, 430).Floating().Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("🛁", 300, -170, 780), Pic("🫧", 640, 230, 260).Floating().Comes(.6f))),
            // Each of them needs a hanger.
            ([("fox", "An onion has lots of coats.")], View(new(Place.Farm), 1.6f, 200, 60,
                Friend("fox", -620, Pose.Shrug, 1.35f, -480).FacingRight().Feels(Feeling.Surprised), Pic("🧅", -150, -220, 470), Pic("🧅", 220, -260, 370).Comes(.5f), Pic("🧅", 510, -300, 280).Comes(1), Pic("🧅", 740, -340, 190).Comes(1.5f))),
            ([("fox", "Crunch! The corn is sweet.")], View(new(Place.Garden), 1.7f, -100, 60,
                Friend("fox", -330, Pose.Eat, 1.7f, -620, "🌽").FacingRight().Feels(Feeling.Yummy), Pic("🌽", 470, -150, 640), Friend("🐁", 520, Pose.Eat, .9f, 90, "🌽").Floating())),
            ([("fox", "One herb for me, one for you.")], View(new(Place.Meadow), 1.5f, 200, 60,
                Friend("fox", -330, Pose.Hold, 1.4f, -480, "🌿").FacingRight().Feels(Feeling.Happy), Friend("🐐", 400, Pose.Eat, 1.6f, -430, "🌿"))),
            // Whose legs are those?
            ([("fox", "Clang! Here comes the pot.")], View(new(Place.Farm, Mood.Evening), 1.5f, 0, 60,
                Friend("fox", -620, Pose.Ears, 1.3f, -460).FacingRight().Feels(Feeling.Surprised), Friend("bear", 900, Pose.Run, 1.3f, -450).Moves(260, -450, .1f, 1), Pic("pot", 900, -80, 560).Floating().Moves(260, -80, .1f, 1).Wobbles(5, 1.2f))),
            ([("fox", "Shh! The soup says blub, blub.")], View(new(Place.Farm, Mood.Night), 1.7f, 200, 60,
                Friend("fox", -440, Pose.Hush, 1.6f, -600).FacingRight(), Pic("soup", 360, -170, 820), Pic("🫧", 240, 130, 210).Floating().Moves(180, 330, .2f, 1.6f), Pic("🫧", 520, 140, 160).Floating().Moves(560, 360, .6f, 1.6f))));
    }
}
