/*
 * Asks ten riddles, each on a page of its own, and ends with a flight to the moon. A page is made
 * of a line, the name of the right shape and a view in which one of the pieces has that name.
 * Other, Right and Large make these pieces; Right and Large can be given what happens when the
 * shape is found, and often that takes the place of somebody who was waiting on the page.
 */
namespace Kestova.Camps;

// Ten riddles on the way to the moon. Each shape becomes what it is like.
public sealed partial class C2_L12
{
    public Node V8()
    {
        // The height at which Other and Right stand. The scenes that Right is given count from the
        // page, not from the shape, so they don't follow when this changes.
        const float y = -190;
        // Has nothing to show when it is touched, so it serves for the wrong shapes.
        static Node Other(string shape, float x) => Spot(shape, x, y, 360, 360, Happy(shape, x, y, 360));
        // Sets the scale of the node it gets, replacing the one it had, and gives the same node
        // back. The happy door of 790 is made .4 as wide, which is 316, and so fits its frame of
        // 380.
        static Node Stretched(Node shape, float wide, float tall)
        {
            shape.Scale = new(wide, tall);
            return shape;
        }
        // Slightly larger than Other, 400 against 360. The name must be the answer of its page, or
        // the riddle can't be solved.
        static Node Right(string shape, float x, params IEnumerable<IPiece?> then) => Spot(shape, x, y, 400, 400, Happy(shape, x, y, 400), then);

        // Where nobody stands beside them there is more room.
        static Node Large(string shape, float x, params IEnumerable<IPiece?> then) => Spot(shape, HappyShapes.Of(shape), x, -150, 440, then);

        // These are kept in variables because each is needed twice: it stands on its page, and
        // Instead has to point at that very node to take it away. A second car or friend made on
        // the spot would leave the first one standing beside the new scene.
        Node noWheels = Car(-420, null, Driver("fox", 40)).Sized(.9f), waits = Friend("pip", -620, Pose.PointUp, 1.3f, NearFeet).FacingRight(), mum = Friend("mum", -620, Pose.Stand, 1.3f, NearFeet).FacingRight(),
            bumpy = Car(-420, null, Driver("fox", 40).Feels(Feeling.Scared)).Sized(.9f), hungry = Friend("fox", -620, Pose.Beg, 1.3f, NearFeet).Feels(Feeling.Hungry).FacingRight();
        // Or adds one more shape to a page, here the triangle at 0, where the first and fifth
        // pages have left room. Wrong shapes must not fit the line: the riddle of four equal lines
        // has a rectangle beside the square, and it is "all the same" that tells them apart.
        var quiz = AskOnPages(Place.Street, "pip",
            new QuestionPage("No bumps, please! A good wheel is a …", "circle", View(Place.SchoolYard, 1.2f, 0, 60, noWheels,
                Right("circle", 300, new Instead { of = noWheels }, Car(-420, "circle", Driver("fox", 40)).Sized(.9f).Moves(150, Ground + 60, .1f, 1.3f), Pic("💨", -760, -230, 260).Comes(.3f)),
                Other("square", 740))).Or(Other("triangle", 0)),
            new("My roof and my nose! What shape are they?", "triangle", View(Place.Snow, 1.3f, 0, 60, waits, Other("heart", -130),
                Right("triangle", 310, new Instead { of = waits }, PipsHouse(330, -60, .78f), Friend("pip", -620, Pose.Nose, 1.3f, NearFeet)), Other("circle", 740))),
            new("Knock, knock! A door is a …", "rectangle", View(Place.Castle, 1.4f, 200, 60, Friend("rabbit", -690, Pose.Listen, 1.2f, NearFeet).FacingRight(), Other("triangle", -190), Other("circle", 240),
                Right("rectangle", 690, Box(690, -60, 380, 740, 20, "#5B3A2E", "#3E2620"), Friend("mouse", 735, Pose.Wave, 1, -420).Feels(Feeling.Happy), Stretched(Pic("happy door", 480, -60, 790), .4f, 1)))),
            new("<by=mei>Here you are, Mum! I love you!", "heart", View(Place.LivingRoom, 1.4f, 0, 60, mum, Other("square", -140),
                Right("heart", 310, new Instead { of = mum }, Together("mei", Pose.Hug, "mum", -80, 1.25f, NearFeet), Happy("heart", 330, 180, 330).Grows(1.3f, .1f, .2f).Grows(1, .3f, .2f).Grows(1.3f, .7f, .2f)),
                Other("triangle", 740))),
            new QuestionPage("Bump, bump! Fox's wheel is a …", "square", View(Place.Farm, 1.2f, 0, 60, bumpy, Other("circle", 300),
                Right("square", 740, new Instead { of = bumpy },
                    Car(-420, "square", Driver("fox", 40).Does(Pose.Head, .1f)).Sized(.9f).Wobbles(9, .1f).Wobbles(9, .7f).Bobs(0, 70, .1f).Bobs(0, 70, .7f).Sounds("fx:bounce", .1f), Pic("💫", -380, 400, 210).Comes(.4f)))).Or(Other("triangle", 0)),
            new("Good morning, sun! What shape are you?", "circle", View(Place.Beach, 1.2f, 0, 60, Friend("🐓", -690, Pose.Cheer, 1, NearFeet), Other("rectangle", -220),
                Right("circle", 250, AsOne(Oval(250, -190, 620, 620, "#FFF3B060"), Happy("circle", 250, -190, 460).Floating()).Moves(0, 400, .1f, .8f), Friend("🦀", 250, Pose.Cheer, .8f, NearFeet)), Other("heart", 700))),
            new("It's a long shape. What is it?", "rectangle", View(Place.Desert, 1.3f, 0, 60, Large("square", -640),
                Large("rectangle", 0, AsOne(Stretched(Happy("rectangle", 0, -200, 900), 1.1f, .6f)), AsOne(new[] { "bear", "pip", "panda", "fox" }.Select((who, i) => Friend(who, i * 215 - 322, Pose.Sit, .8f, -45).Floating()))),
                Large("triangle", 640))),
            new("One, two, three lines. What is it?", "triangle", View(Place.Mountains, 1.4f, 200, 60, Large("circle", -640), Large("square", 0),
                Large("triangle", 640, Happy("triangle", 590, 0, 720), Friend("bear", 590, Pose.Sleep, .6f, -420), Pic("💤", 840, 60, 170).Comes(.3f)))),
            new("Four lines, and they're all the same!", "square", View(Place.Party, 1.3f, 0, 60, Large("heart", -640),
                Large("square", 0, Friend("panda", 0, Pose.Cheer, 1.1f, -120).Floating(), Happy("square", 0, -200, 460), Pic("🎉", 310, 250, 240).Comes(.2f)), Large("rectangle", 640))),
            new("Yum! One piece of pizza! It's a …", "triangle", View(Place.Space, 1.2f, 0, 60, hungry, Other("square", -120), Other("circle", 310),
                Right("triangle", 740, new Instead { of = hungry }, Friend("fox", -560, Pose.Eat, 1.3f, NearFeet, "🍕").FacingRight().Feels(Feeling.Yummy), Pic("🍕", 690, -130, 480)))));
        // The flame is in one group with the car, so both rise and tilt together. Movement, tilt
        // and sound all start at 1.2 and have to be shifted together.
        return WithCounter(quiz, View(Place.Space, 1.2f, 0, 60,
                Friend("panda", -760, Pose.Wave, 1, NearFeet).FacingRight(), Friend("mouse", 790, Pose.Wave, 1, NearFeet),
                AsOne(Pic("🔥", -480, -260, 330).Turned(90), Car(0, "circle", Driver("fox", 150), Driver("pip", -90)).Sized(.85f)).Moves(60, 110, 1.2f, 3).Turns(10, 1.2f, 1).Sounds("fx:roll", 1.2f)))
            .Ends("panda", "Three, two, one! Bye-bye, Pip!");
    }
}
