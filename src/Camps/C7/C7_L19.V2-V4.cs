/*
 * Lets the child meet a needle, thread, wool, a fishing rod and a net in three ways: as a missing
 * word, as a thing to pick on a page, and in a talk by the river. The first two work with pairs of
 * scenes, one with the clue and one that shows the answer in use, and both are drawn in full from
 * fixed positions. The talk gives each spoken line its own picture; the light goes from day to
 * evening to night, and the snail stands further right each time it appears. The methods share no
 * changing state, so each scene can be altered alone.
 */
namespace Kestova.Camps;

// The five things at work: one bites, one ties up the cat, and one catches Jun.
public sealed partial class C7_L19
{
    /// <summary>
    /// Each function draws its scene twice, with false before the answer and true after it. The
    /// thing asked for stays out of the first scene so as not to give the answer away: the needle
    /// is only a sparkle, and the thread's picture is null. Grandpa wears his hat before and has it
    /// as a separate picture after, so there is one hat at a time. Grandma's windings widen from
    /// 150 to 199 on each side and go down from 10 to -256, while i % 2 swaps the heights 0 and 16
    /// of their ends, which makes neighbours slant in opposite ways.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("It's small and sharp, and it's on the chair. Ouch!", "needle", "wool, net", "A needle! Now Jun likes standing.", new(Place.LivingRoom), done =>
        [
            Pic("armchair", 200, -140, 760),
            // It is so small that one only sees it shine.
            done ? AsOne(Friend("🐈", 200, Pose.Sleep, 1.1f, -170), Pic(Pinned, 740, -190, 340)) : Pic("✨", 200, -90, 130),
            done ? Pic("cushion", -440, -200, 300).Turned(-70) : Pic("💥", -260, -90, 260),
            done ? Friend("jun", -560, Pose.Eat, 1.4f, holds: "🥪") : Friend("jun", -520, Pose.Jump, 1.3f).Feels(Feeling.Cries),
        ]),
        new("The needle has one eye. What goes through it?", "thread", "button, net", "The thread! Help, I'm tied up.", new(Place.Bedroom, Mood.Night), done =>
        [
            Friend("grandma", -560, done ? Pose.Stand : Pose.Think, 1.2f).Feels(done ? Feeling.Surprised : Feeling.None),
            Pic(Pinned, 20, -90, 560),
            done ? Pic(Thread, 420, -150, 420) : null,
            // From her shoulders down to her feet.
            done ? AsOne([.. Enumerable.Range(0, 8).Select(i => Stroke($"M {-150 - i * 7} {i % 2 * 16} Q 0 84 {150 + i * 7} {16 - i % 2 * 16}", 19, "#2B7FE0").At(-560, 10 - i * 38)), Stroke("M 0 0 Q 340 130 720 -70", 16, "#2B7FE0").At(-390, -240)]) : null,
        ]),
        new("It comes from a sheep, and it's soft. What do I need?", "wool", "net, thread", "It's wool. Now the sheep needs a scarf!", new(Place.Farm, Mood.Snow), done =>
        [
            Friend("🐑", -500, done ? Pose.Sit : Pose.Stand, 1.7f).Feels(done ? Feeling.Scared : Feeling.None).Trembles(done ? .3f : 60),
            Friend("grandma", 290, done ? Pose.Cheer : Pose.Think, 1.2f).PutsOn(done ? ["🧣"] : []),
        ]),
        new("It's long, and it has a hook. What does Grandpa need?", "fishing rod", "needle, net", "A fishing rod. Look, he has caught his own hat!", new(Place.Beach, Mood.Evening), done =>
        [
            Friend("grandpa", done ? 300 : 60, done ? Pose.Fish : Pose.Think, 1.1f, wears: done ? null : "🎩"),
            done ? Pic("🎩", -60, 60, 330).Wobbles(9, .2f) : null,
            Friend("🦆", -640, done ? Pose.Cheer : Pose.Stand, 1.1f),
        ]),
        new("It's a bag full of holes. What does Mei need?", "net", "wool, fishing rod", "It's a net. And Jun is in it!", new(Place.Meadow), done =>
        [
            Friend("mei", -520, done ? Pose.Laugh : Pose.Think, 1.4f),
            // His head looks out of it.
            done ? AsOne(Friend("jun", 90, Pose.Shrug, 1.15f, -190).Meant().Feels(Feeling.Surprised), Pic(Net, 160, -135, 550)) : Friend("jun", 300, Pose.Run, 1.3f),
            done ? Friend("🦋", 600, Pose.Cheer, .8f, 100) : Friend("🦋", -80, Pose.Stand, .6f, 130),
        ]));

    /// <summary>
    /// Each page offers three different things, and the one whose name equals the answer is right.
    /// The first four show two and add a third through Or; the fifth has its three in the view
    /// already. Then gives a whole new scene, often elsewhere, so nothing carries over and whatever
    /// should still be seen is drawn again. The snowman's buttons lie in the snow at x -500, -395
    /// and -290, and afterwards sit at heights -70, -200 and -330. The blue thread starts at -110,
    /// -330, exactly on the lowest button, so a new spacing means moving the thread too.
    /// </summary>
    public Node V3() => AskOnPages(Place.LivingRoom, "mei",
        new QuestionPage("Teddy needs a nose. What has one eye, and can't see?", "needle", View(Place.Bedroom, Mood.Night, 1.4f,
            Noseless(-600, -130, 680),
            Other("net", Net, 150, -110, 520),
            Other("needle", Pinned, 650, -110, 520)), "Teddy can smell the cake now!")
            .Then(View(Place.Kitchen, Mood.Evening, 1.5f,
                Pic(NewNose, 130, -60, 860).Turns(-9, .3f, .4f),
                Friend("mei", -590, Pose.Hold, 1.4f, -390, Needle),
                Pic("🎂", 690, -160, 460))).Or(Other("thread", Thread, 0, -140, 420)),
        new QuestionPage("The snowman needs buttons. What follows the needle?", "thread", View(Place.Garden, Mood.Snow, 1.3f, 0, 60,
            Pic("⛄", -610, -100, 680),
            AsOne(Enumerable.Range(0, 3).Select(i => Sewn(-500 + i * 105, -310 + i % 2 * 25, 90, "#3D9BFF"))),
            Other("thread", Thread, 200, -140, 480),
            Other("net", Net, 690, -110, 460)), "Blue thread for blue buttons.")
            .Then(View(Place.Garden, Mood.Snow, 1.8f, 300, 60,
                Pic("⛄", -130, -70, 1150),
                AsOne(Enumerable.Range(0, 3).Select(i => Sewn(-110, -70 - i * 130, 110, "#3D9BFF"))),
                Stroke("M 0 0 C 120 160 330 -60 560 130", 15, "#2B7FE0").At(-110, -330),
                Friend("jun", 600, Pose.Hold, 1.5f, -420, Needle).Wears(Clothes.Scarf | Clothes.Gloves))).Or(Other("wool", Wool, 0, -140, 420)),
        new QuestionPage("The cat plays with it, and then it's everywhere.", "wool", View(Place.LivingRoom, Mood.Evening, 1.5f, 300, 60,
            Friend("mei", -600, Pose.Think, 1.3f, -390),
            Other("wool", Wool, 220, -130, 500),
            Other("needle", Pinned, 700, -170, 440)), "Now Grandma can't make a scarf.")
            .Then(View(Place.LivingRoom, Mood.Evening, 1.4f, -300, 60,
                Friend("grandma", -480, Pose.Shoulders, 1.45f, -390).Feels(Feeling.Surprised),
                Friend("🐈", 330, Pose.Cheer, 1.9f, -390),
                Stroke("M -900 60 C -600 330 -500 -200 -260 80 S 60 300 180 20 S 420 -160 620 140 S 900 40 960 200", 24, "#F0567F").At(0, -180),
                Stroke("M -900 0 C -500 -200 -300 260 0 60 S 500 260 900 -60", 24, "#D93A66").At(0, -60),
                Pic(Wool, 760, 230, 300))).Or(Other("net", Net, 0, -110, 460)),
        new QuestionPage("It's a stick with a line, and it makes worms nervous.", "fishing rod", View(Place.River, Mood.Evening, 1.4f,
            Friend("jun", -560, Pose.Think, 1.3f, -380),
            Other("fishing rod", Rod, 110, -30, 740),
            Other("wool", Wool, 680, -160, 440)), "The worm is going on holiday!")
            .Then(View(Place.Beach, Mood.Day, 1.3f,
                Pic("⛱️", 300, 60, 900),
                Friend("🪱", -130, Pose.Stand, 1.7f, -390),
                Pic("👒", -75, 140, 300),
                Pic("🧳", -620, -190, 420))).Or(Other("net", Net, 0, -110, 460)),
        new QuestionPage("It's full of holes, but fish can't get out.", "net", Page(Place.Sea, Mood.Night,
            Pic("🌕", 560, 330, 230),
            Friend(Crab, -740, Pose.Stand, .85f, -370),
            Other("fishing rod", Rod, -300, -60, 560),
            Other("net", Net, 240, -150, 420),
            Other("wool", Wool, 720, -160, 390)), "Oh no! The crab has scissors.")
            .Then(View(Place.Sea, Mood.Night, 1.4f,
                Pic(Net, -330, 20, 1000).Floating(),
                Pic("🐟", -420, 100, 400).Wobbles(9, .2f).Moves(-900, 600, 2.4f, .8f),
                Friend(Crab, 500, Pose.Hold, 2, -330, "✂️"))));

    // They wait so long that a snail walks by, and the evening comes.
    public Node V4() => TalkInPictures(View(Place.River, Mood.Night, 1.3f,
            Friend("fox", -330, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Happy), Friend("grandpa", 330, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Asleep), Pic("🌕", 0, 330, 260)),
        ("fox", "What do I need, Grandpa?", View(Place.River, Mood.Day, 1.3f,
            Friend("fox", -430, Pose.Shrug, 1.4f, -390), Friend("grandpa", 400, Pose.Fish, 1.3f, -390))),
        ("grandpa", "A fishing rod, a net and time.", View(Place.River, Mood.Day, 1.5f,
            Pic(Rod, -610, -20, 740), Pic(Net, -80, -110, 560), Pic("⏰", 330, -160, 430), Friend("grandpa", 720, Pose.Count, 1.3f, -390))),
        // In this shop they have the right thing, but it isn't for sale by the hour.
        ("fox", "I have a rod and a net. Where can I buy time?", View(Place.Shop, 1.5f, 300, 60,
            Clock(3, 0, 130, 190, 420), Clock(7, 30, 640, 230, 330), Clock(10, 15, 560, -150, 400), Pic(Rod, -740, 0, 860), Friend("fox", -360, Pose.Shrug, 1.6f, -480), Pic(Net, 60, -200, 460))),
        ("grandpa laughs", "Sit down. It's coming.", View(Place.River, Mood.Day, 1.3f,
            Friend("grandpa", 330, Pose.SitOnTheGround, 1.5f, -390).Feels(Feeling.Laughs), Friend("fox", -330, Pose.SitOnTheGround, 1.5f, -390), Friend("snail", -820, size: .9f, y: -390).FacingRight())),
        ("fox bored", "Is it here now?", View(Place.River, Mood.Evening, 1.5f,
            Friend("fox", -300, Pose.SitOnTheGround, 1.6f, -400).Feels(Feeling.Bored), Friend("snail", 400, size: 1.1f).FacingRight())),
        ("grandpa", "Not yet.", View(Place.River, Mood.Evening, 1.2f,
            Friend("grandpa", 130, Pose.SitOnTheGround, 1.4f), Friend("🐦", 130, Pose.Sit, .6f, 300).Floating().Meant(), Friend("snail", 700, size: .8f).FacingRight())),
        ("fox", "And now?", View(Place.River, Mood.Night, 1,
            Friend("fox", -430, Pose.SitOnTheGround, 1.25f).Looks(8), Friend("grandpa", 430, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep), Pic("💤", 700, 230, 190))),
        ("fox happy", "Grandpa! It's here! I like it!", View(Place.River, Mood.Night, 1.4f,
            Pic("🌕", -420, 260, 330), Friend("fox", 60, Pose.Cheer, 1.3f, -420), Friend("🐸", 520, Pose.Sit, .8f), Friend("🦢", -560, Pose.Stand, .9f), Pic("✨", 430, 330, 230))));

    /// <summary>
    /// Ten points in two rows of five, worked out once when the type is set up. With k = i % 5, x
    /// runs from -760 to 60 in steps of 205, and the product equals minus 22 times the square of k
    /// - 2, so each row is an arch with its top in the third column. The first row has heights 2,
    /// 68, 90, 68 and 2, the second -258, -192, -170, -192 and -258; i = 7 gives -350, -170. The
    /// brackets around the choice of 90 or -170 are needed, since without them only the second row
    /// would bend.
    /// </summary>
    static readonly (float X, float Y)[] leaping = [.. Enumerable.Range(0, 10).Select(i => (-760 + i % 5 * 205f, (i < 5 ? 90f : -170f) + (2 - i % 5) * (i % 5 - 2) * 22))];
}
