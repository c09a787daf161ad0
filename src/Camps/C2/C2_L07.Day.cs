/*
 * Asks ten questions about a day at the zoo and ends with the animals asleep. V8 builds the pages
 * in one call to AskOnPages, each with a sentence, an answer and a scene of things to choose from,
 * and some with a further scene through Then. WithCounter takes the finished quiz together with
 * the night scene, and Ends adds the owl's last words. The helper Stands, the height Foot,
 * InTheDark and the animal constants are shared with the night scenes of the class, so changing
 * them moves things here too.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A day at the zoo, from the first sun to the last yawn.
public sealed partial class C2_L07
{
    /// <summary>
    /// An answer has to be the name of a spot in its own scene: "zebra" stands between "horse" and
    /// "pig" on the first page. Pages with a Then write out QuestionPage, because a bare new(...)
    /// has no type to call a method on.
    /// </summary>
    public Node V8()
    {
        static Node Gate(float x) => Sign("ZOO", x, Foot, "#2F7D5C", 480);
        static Node Thing(string name, Sprite picture, float x) => Spot(name, picture, x, -230, 400);
        // AsOne binds pieces that belong together into a single argument, as with the sleeping
        // zebra and its 💤, or the wolf in his hole and the snow before him. Without it, Main would
        // take them as two. At the lion's dinner the table follows the guests, so it hides their
        // lower halves, and the five dishes stand at -560 + i * 280, from -560 to 560 with the
        // third in the middle.
        var quiz = AskOnPages(Place.Zoo, "owl",
            new("z, z … Is it a horse? No!", "zebra", View(new(Place.Zoo, Mood.Evening), 1.3f, 0, 60, Stands("horse", "🐎", -640, 1),
                Main("zebra", AsOne(Friend("🦓", 60, Pose.Sleep, 1.7f, Foot), Pic("💤", 330, 160, 190).Floating()), Pic("🌞", 60, 130, 760).Floating().Comes(.1f), Friend("🦓", 60, Pose.Jump, 1.4f, -400)), Stands("pig", "🐖", 700))),
            new("Tick, tock! It has a face, but no nose.", "watch", View(new(Place.Bedroom), 1.5f, 200, 60, Stands("mei", "mei", -620),
                Main("watch", Pic("owl's watch/awake", 60, -100, 680), Pic("owl's watch/awake", 60, -100, 680).Wobbles(14, .1f, .1f).Wobbles(14, .5f, .1f), Pic("🔴", 60, -110, 130).Floating().Comes(.3f)), Stands("elephant", "🐘", 680)).Bare()),
            new("w, w … He has big grey ears.", "wolf", View(new(Place.Forest), 1.3f, 0, 60, Stands("rabbit", "🐇", -620, 1.3f),
                Main("wolf", Friend(Wolf, 60, Pose.Stand, 1.6f, Foot), Friend(Wolf, 60, Pose.Cheer, 1.7f, Foot), AsOne(SideBySide(2, 210).Select(x => Friend("🐦", 60 + x, Pose.Cheer, .5f, 260).Floating().Comes(.2f)))),
                Stands("frog", "🐸", 690))),
            new QuestionPage("Aaah! I'm so tired!", "yawn", View(new(Place.Bathroom), 1.4f, 0, 60, Stands("owl", "owl", -620),
                Main("yawn", Friend("mei", 60, Pose.Think, 1.5f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)), Stands("worm", "🪱", 700)).Bare())
                .Then(View(new(Place.Bathroom), 1.6f, 200, 60, Friend("🐘", 430, Pose.Water, 1.8f, Foot), Pic("💦", -160, 170, 420).Floating(), Friend("mei", -460, Pose.Shrug, 1.3f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)).Bare()),
            new("Lions, tigers and elephants live here.", "zoo", View(new(Place.Zoo), 1.2f, -100, 60, Thing("house", "🏠", -770),
                Main("zoo", Gate(60), Friend("🐘", 60, Pose.Cheer, 1.5f, -330), Friend(Lion, -270, Pose.Cheer, 1, Foot), Friend(Tiger, 390, Pose.Cheer, 1, Foot)), Thing("bus", "🚌", 790))),
            new("w, w … It's in the apple!", "worm", View(new(Place.Garden, Mood.Rain), 1.6f, 0, 60, Stands("hedgehog", "🦔", -620),
                Main("worm", Pic("worm in an apple", 60, -130, 620), Pic("🍎", 60, -180, 500), Friend("🪱", 60, Pose.Cheer, .9f, -10).Floating(), Pic("☂️", 80, 270, 400).Floating().Comes(.2f)), Stands("duck", "🦆", 700))),
            new("Good morning, wolf! Where are you?", "wolf", View(new(Place.Snow), 1.3f, 0, 60, Stands("penguin", "🐧", -620),
                Main("wolf", AsOne(Friend(Wolf, 60, Pose.Stand, 1.5f, -520).InAHole(), Pic("snowdrift", 60, -320, 900).Floating()), Friend(Wolf, 60, Pose.Jump, 1.4f, -380), Pic("snowdrift", 60, -360, 900).Floating()),
                Stands("bear", "bear", 700, .95f))),
            new QuestionPage("Black, white, black, white! Who is it?", "zebra", View(new(Place.Street, Mood.Evening), 1.4f, 100, 60, Stands("flamingo", "🦩", -620),
                Main("zebra", Friend("🦓", 60, Pose.Stand, 1.8f, Foot)), Stands("worm", "🪱", 710)))
                .Then(View(new(Place.Theatre), 1.4f, 0, 0, Stretched("cone of light", 60, 0, 1300, 1150), Friend("🦓", 60, Pose.Cheer, 1.5f, -260).Floating(), Pic("🎹", 60, -240, 720), Pic("🎶", -420, 180, 260).Floating().Comes(.3f), Pic("🎵", 560, 220, 220).Floating().Comes(.6f))),
            new QuestionPage("What's the time? Look at it!", "watch", View(new(Place.Park, Mood.Evening), 1.5f, 0, 60, Thing("ball", "⚽", -640),
                Main("watch", Pic("owl's watch/6", 60, -100, 660)), Thing("kite", "🪁", 700)))
                // It's time for dinner.
                .Then(View(new(Place.Park, Mood.Evening), 1.6f, 0, 60, Friend(Lion, -440, Pose.Cheer, 1.2f, -300), Friend("owl", 60, Pose.Cheer, 1.3f, -280), Friend("🐘", 520, Pose.Cheer, 1.5f, -300),
                    Table(0, -380, 1500, 240, "#FFE3E6"), AsOne(new[] { "🍖", "🍕", "🍉", "🍰", "🍌" }.Select((food, i) => Pic(food, -560 + i * 280, -40, 230))))),
            new("Let's say good night to all the animals!", "zoo", View(new(Place.Zoo, Mood.Night), 1.4f, 200, 60, InTheDark(60, 0), Thing("bath", "🛁", -770),
                Main("zoo", Gate(60), Friend(Lion, -280, Pose.Wave, 1.1f, Foot), Friend("🐘", 60, Pose.Wave, 1.4f, Foot), Friend("🦓", 430, Pose.Wave, 1.1f, Foot)), Thing("car", "🚗", 800))));
        // The dark comes after the moon but before the animals, so it falls on the zoo and leaves
        // the sleepers bright. Its light shares the moon's x of 240; move the two together.
        return WithCounter(quiz, View(new(Place.Zoo, Mood.Night), 1.3f, 0, 60, Pic("moon asleep", 240, 170, 560).Floating(), InTheDark(240, 0),
                Friend("owl", -660, Pose.Think, 1.15f, Foot).Feels(Feeling.Tired).FacingRight(), Friend(Lion, -230, Pose.Sleep, 1.15f, Foot),
                Friend("🪱", 260, Pose.Sleep, 1.5f, Foot), Friend(Wolf, 690, Pose.Sleep, 1.1f, Foot)))
            .Ends("owl", "Good night, zoo! Aaah! Good night, Owl!");
    }
}
