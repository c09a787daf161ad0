/*
 * Builds a quiz of ten riddles in which Snail tries out playthings as a house, and holds the
 * helpers for standing things on the ground that other scenes of the class use too. Floor is the
 * common ground line and Up turns a picture's size into the height of its middle, so things of
 * different sizes stand on one line. Thing makes from a name a spot that can be chosen, and V8
 * puts such spots on question pages, each followed by a picture of what comes of the answer. After
 * the riddles come the counter, an ending and a farewell at the castle.
 */
namespace Kestova.Camps;

// Snail is looking for a house, and moves into whatever somebody plays with.
public sealed partial class C3_L10
{
    const float Floor = -380;

    /// <summary>
    /// Gives the middle of a picture that is to stand on the ground. Size 430 gives -380 + 197.8 =
    /// -182.2. As .46 is a little less than half, the picture's lower edge dips slightly below
    /// Floor.
    /// </summary>
    static float Up(float size) => Floor + size * .46f;

    static Node Snail(float x, float y, float size, Pose pose = Pose.Cheer) => Friend("snail", x, pose, size, y).Feels(Feeling.Laughs).Meant();

    // The seat flies with whoever sits on it.
    static Node OnTheSwing(string who, float x, float size, float tall = 0)
    {
        // The beam's height is measured in the picture, but the seat's from the beam downwards,
        // because the seat is part of the group that hangs there. Size 960 puts the beam at 512.8
        // and the seat 576 below it, at -63.2.
        var (top, seat, aside) = (Floor + size * .93f, -size * .6f, size * .17f);
        Node Post(int side) => Cord("#FF5A5A", 36, new(x + side * size * .37f, top), new(x + side * size * .48f, Floor));
        // The group has its origin on the beam, so ropes, seat and rider turn about it as one,
        // while the posts stay still outside it. Each turn begins as the last one ends: .1 + .5 =
        // .6, and .6 + .8 = 1.4. Without tall the rider sits, scaled with the swing and lowered by
        // .115 of its size; with tall he stands on the seat in that size, surprised.
        return AsOne(
            Post(-1), Post(1), Cord("#FFC83D", 40, new(x - size * .4f, top), new(x + size * .4f, top)),
            Group("flying", x, top, 0, 0,
                Cord("#8A93A6", 12, new(-aside, 0), new(-aside, seat)),
                Cord("#8A93A6", 12, new(aside, 0), new(aside, seat)),
                Box(0, seat, aside * 2.3f, 32, 14, "#5AA0F2", "#2F6FC4"),
                (tall > 0 ? Friend(who, 0, Pose.Cheer, tall, seat + 10) : Friend(who, 0, Pose.Sit, size * .0009f, seat - size * .115f)).Floating().Feels(tall > 0 ? Feeling.Surprised : Feeling.Laughs)).Turns(16, .1f, .5f).Turns(-16, .6f, .8f).Turns(14, 1.4f, .8f));
    }

    /// <summary>Snail is at home there, and has a lamp.</summary>
    static Node InTheWindow(float x, float y, float size) => AsOne(Box(x, y, size, size, size * .1f, "#FFE89A", "#FFC861"),
        Friend("snail", x, Pose.Cheer, size * .0031f, y - size * .45f).Floating().Shining().Does(Pose.Sleep, 2.6f));

    /// <summary>
    /// The name is both the answer a question refers to and the key to the picture. A name without
    /// a case of its own is itself taken as the sprite.
    /// </summary>
    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> found)
    {
        Sprite look = name switch { "slide" => TheSlide, "sand" => TheSand, "swing" => "scenery/swing", "bucket" => Bucket, "stone" => Stone, "ball" => "⚽", "shell" => "🐚", "shoe" => shoe, "crab" => "🦀", "fish" => "🐠", _ => name };
        // There is much air between the posts of a swing, and below a slide.
        var wide = size * (name is "swing" or "slide" ? .55f : .9f);
        // A function and not a variable, because the picture may be needed twice, and each use
        // gets a node of its own.
        Node There() => Pic(look, x, Up(size), size);
        // The spot is smaller than its picture: 387 for a stone of 430, but 495 for a swing of
        // 900. If nothing is given for found, a second copy of the picture stands in, so found is
        // not left empty, and Further relies on that.
        return Spot(name, x, Up(size), wide, wide, There(), found.Any() ? found : [There()]);
    }

    /// <summary>With much sand before the sea, so that things can lie further back.</summary>
    static Node OnTheSand(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Beach, hour, zoom, x, 400 * (zoom - 1), with);

    // Snail tries everything that one can play with as a house, from morning until night.
    public Node V8()
    {
        static Node Looking(float x, float size = 1.1f) => Friend("snail", x, Pose.Stand, size, Floor);
        // Each of the five playthings is the answer twice, and must be among the Things on its
        // page. OnTheSand derives the view's height from the zoom, 400 * (1.5 - 1) = 200 for 1.5,
        // so a new zoom shifts the view as well. Movements in two steps join up: in the last
        // picture the jump ends at .1 + .4 = .5, when the fall begins.
        var quiz = AskOnPages(Place.Park, "snail",
            new QuestionPage("Push it! It flies up, and it comes back.", "swing",
                View(Place.Park, Mood.Day, 1.4f, 0, 50, Looking(-690), Thing("stone", -290, 430), Thing("swing", 230, 900), Thing("bucket", 770, 430)), "Whoa! It's too high!")
                .Then(View(Place.Park, Mood.Day, 1.7f, 300, 50, OnTheSwing("snail", 60, 960, 1.3f))),
            new QuestionPage("First climb up. Then whee, down!", "slide",
                View(Place.Playground, Mood.Day, 1.3f, 200, 50, Thing("slide", -560, 760), Thing("bucket", -30, 430), Thing("sand", 390, 480), Looking(780)), "Help! It's too fast!")
                .Then(View(Place.Playground, Mood.Day, 1.9f, -200, 50, Slide(-160, 130, 1500),
                    Friend("snail", -60, Pose.Cheer, 1.3f, 60).FacingRight().Floating().Feels(Feeling.Scared).Moves(330, -250, .1f, .7f),
                    Pic("💨", -230, 330, 330).Mirrored())),
            new QuestionPage("It's yellow, and Fox has it in his shoes.", "sand",
                OnTheSand(Mood.Day, 1.5f, 0, Friend("fox", 680, Pose.Knees, 1.2f, Floor), Thing("sand", 130, 500), Thing("bucket", -330, 430), Looking(-730)), "Ouch, ouch! It's too hot!").Or("stone")
                .Then(OnTheSand(Mood.Day, 1.9f, 300, Pic("🌞", 640, 150, 460), Pic(TheSand, -100, -190, 1150),
                    Snail(-100, 70, 1.3f).Floating().Feels(Feeling.Scared).Bobs(0, 60, .1f, .4f).Bobs(0, 60, .6f, .4f))),
            new QuestionPage("It's blue. You can carry water in it.", "bucket",
                OnTheSand(Mood.Evening, 1.4f, 300, Looking(-240), Thing("stone", -690, 430), Thing("bucket", 260, 430), Thing("shell", 760, 410)), "Brr! It's too wet!")
                .Then(OnTheSand(Mood.Evening, 1.9f, -200, Snail(60, 10, 1.6f).Floating().Feels(Feeling.Surprised), Pic(Bucket, 60, -190, 740),
                    Pic("💦", -480, 200, 360), Pic("💦", 600, 200, 360).Mirrored(), Pic("rubber-duck", 330, 130, 240))),
            new QuestionPage("It's big and grey. Can Snail sleep on it?", "stone",
                View(Place.Park, Mood.Evening, 1.5f, -300, 50, Looking(-730), Thing("stone", 690, 430), Thing("bucket", 200, 430), Thing("sand", -290, 500)), "Oh, my back! It's too hard!")
                .Then(View(Place.Park, Mood.Evening, 1.9f, 200, 50, Pic(Stone, 0, -190, 900), Snail(-60, 60, 1.4f, Pose.Lie).Feels(Feeling.Cries), Pic("💫", -330, 330, 260).Comes(.2f))),
            new QuestionPage("It's soft. We can build a castle with it!", "sand",
                OnTheSand(Mood.Evening, 1.5f, 0, Friend("pip", -690, Pose.Jump, 1.2f, Floor).FacingRight(), Thing("stone", -240, 430), Thing("sand", 260, 500), Thing("shoe", 750, 430)), "My house! Oh no, here comes the sea!")
                .Then(OnTheSand(Mood.Evening, 1.6f, 200, Pic(finished, -190, 20, 950), Snail(-440, 140, .9f).Floating().Feels(Feeling.Scared),
                    Pic("🌊", 1100, -20, 900).Moves(540, -20, .1f, .8f))),
            new QuestionPage("Sit on it, and fly up to the moon!", "swing",
                OnTheSand(Mood.Night, 1.4f, 0, Pic("🌕", -130, 330, 230), Thing("bucket", 740, 430), Thing("swing", -330, 900), Thing("stone", 290, 430)), "Hello, Moon! Are you a house?")
                .Then(View(Place.Night, 1.4f, 0, -200,
                    Pic("🌝", 430, 60, 800),
                    Cord("#8A93A6", 16, new(-760, 700), new(-400, -170)),
                    Cord("#8A93A6", 16, new(-500, 700), new(-140, -80)),
                    Box(-270, -130, 420, 46, 20, "#5AA0F2", "#2F6FC4").Turned(-19),
                    Snail(-290, -110, 1.3f).Floating().FacingRight())),
            new QuestionPage("<by=mouse>I want to carry sand. What do I need?", "bucket",
                View(Place.Playground, Mood.Night, 1.5f, 0, 50, Friend("mouse", 690, Pose.Shrug, 1.5f, Floor), Thing("ball", -640, 380), Thing("bucket", -140, 430), Thing("stone", 350, 430)), "Hello? It's too dark in here!")
                .Then(View(Place.Playground, Mood.Night, 1.9f, 300, 50, Snail(-140, Floor, 2), Pic(Bucket, -130, 90, 700).Turned(174).Wobbles(8, .2f), Friend("mouse", 560, Pose.Laugh, 1.9f, Floor))),
            new QuestionPage("It's hard. Plop! It falls into the sea.", "stone",
                OnTheSand(Mood.Day, 1.4f, 200, Thing("ball", 700, 380), Thing("sand", 130, 500), Thing("stone", -480, 430)), "Oh no! A stone can't swim!")
                .Then(View(Place.UnderSea, 1.4f, 0, 0, Pic(Stone, -60, 20, 560).Floating().Moves(-60, -150, .1f, 2), Snail(-60, 160, 1.3f).Feels(Feeling.Surprised).Moves(-60, 10, .1f, 2),
                    Pic("🫧", 160, 330, 300), Friend("🐳", 600, Pose.Stand, 1.5f, -200), Pic("🐠", -600, 130, 300))),
            new QuestionPage("Up the ladder, and down again!", "slide",
                OnTheSand(Mood.Evening, 1.3f, -200, Thing("swing", -640, 760), Looking(-240, .9f), Thing("slide", 220, 760), Thing("stone", 740, 400)), "Whee! Look, a castle!")
                .Then(OnTheSand(Mood.Evening, 1.5f, 0, Slide(-480, 60, 1000), Pic(finished, 560, -20, 820),
                    Snail(-330, 60, 1).FacingRight().Moves(-30, 260, .1f, .4f).Moves(120, Floor, .5f, .4f))));
        // The lit window is placed by hand on the castle, about .07 of the castle's size above its
        // middle: 30 + 67 = 97 for size 960, and -190 + 203 = 13 for size 2900. Its own side is
        // about a fifth of the castle's. Whoever moves or resizes a castle here has to work out
        // its window again.
        return WithCounter(quiz, View(Place.Beach, Mood.Night, 1.4f, 0, 50, Pic(finished, 0, 30, 960), Friend("pip", -680, Pose.PointUp, 1.1f, Floor).Feels(Feeling.Surprised),
            Friend("fox", 690, Pose.Mouth, 1.1f, Floor).Feels(Feeling.Surprised), InTheWindow(0, 97, 190)))
            .Ends("pip", "Look! Somebody lives here.")
            .Farewell(([("snail", "It's not too hard, and not too wet. Good night!")],
                View(Place.Beach, Mood.Night, 2, 0, 200,
                    Pic("🌕", 700, 220, 330),
                    Pic(finished, 0, -190, 2900),
                    InTheWindow(0, 13, 560))));
    }
}
