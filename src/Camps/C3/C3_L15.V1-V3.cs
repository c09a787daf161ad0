/*
 * Builds three scenes about traffic and helmets, each as a tree of nodes that its public method
 * returns. V1 is a story that pairs each spoken line with a page, V2 tells five words on pages of
 * their own and then hides them all in one street, and V3 is a talk in pictures. OnTheStreet gives
 * V1 and Told their common view, and TheirPages uses Told for the five word pages of V2. No fields
 * hold anything between calls: the movement is written as times on the pictures themselves. Kerb
 * and SnailInHelmet are shared with V4 and V5 of the same class.
 */
namespace Kestova.Camps;

// The traffic light is broken, and Fox climbs onto a box.
public sealed partial class C3_L15
{
    /// <summary>
    /// The 60 is fixed, so pages made here differ only in zoom, x and what stands there. No mood
    /// can be given, so the evening and night pages of V1 call View themselves, and the evening
    /// street repeats the 60 by hand. A change of the 60 here also moves the pages that Told makes.
    /// </summary>
    static Node OnTheStreet(float zoom, float x, params IEnumerable<IPiece?> there) => View(Place.Street, zoom, x, 60, there);

    // On the box he is as high as a traffic light.
    static Node FoxIsTheLight(Sprite holds, float x = 0, float size = 1.25f, float y = -430) => AsOne(
        Pic("📦", x, y + 90 * size, 290 * size),
        Friend("fox", x, Pose.PointUp, size, y + 165 * size),
        Pic(holds, x - 225 * size, y + 740 * size, 220 * size));

    /// <summary>
    /// Each inner array is one step of the tale: the trouble, the idea, red, yellow, green, the
    /// light that runs away, and the end. The last two numbers of Moves are start and length, and a
    /// move has to be over before the next one starts. The racing car goes out on the left from .5
    /// to 1.5, is put back on the right in .02, and drives in again at 1.6. With a longer hop one
    /// would see it cross the street the wrong way.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("pip", "Beep, beep! The traffic light is broken!", OnTheStreet(1.4f, -200,
                Pic("🚕", -760, -130, 400),
                Light("none", 330, 960, -430).Turned(-13),
                Pic("💥", 130, 330, 260).Comes(.4f).Sounds("fx:pop", .4f),
                Friend("pip", -330, Pose.Head, 1.6f, -500).Feels(Feeling.Surprised).Looks(8, -5))),
            // Even a snail is faster.
            ("bear bored", "Nobody can go! We're waiting, and waiting, and waiting.", OnTheStreet(1.6f, 200,
                Pic("🚕", 720, -20, 520),
                Pic("🚗", 200, -60, 560),
                Friend("bear", -360, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Bored),
                Friend("🐌", 60, Pose.Walk, .8f, -370).FacingRight().Moves(560, -370, 0, 6))),
        ],
        [
            ("fox happy", "I have an idea! I can be the traffic light!", OnTheStreet(1.5f, 0,
                Pic("📦", 260, -270, 400),
                Friend("fox", -330, Pose.PointUp, .95f, -430).Moves(260, -120, .9f, .4f).Does(Pose.Cheer, 1.3f).Floating(),
                Big("💡", -90, 260, 230).Comes(.1f).Leaves(.9f))),
        ],
        [
            ("fox", "An apple! Red: stop!", OnTheStreet(2, -200,
                Friend("fox", 60, Pose.PointUp, 2, -960),
                Pic("🍎", -440, 130, 540))),
            // The whole street stops before her.
            ("pip", "Stop, cars! Wait!", OnTheStreet(1.6f, 300,
                Pic("🚕", 1300, -20, 620).Moves(690, 0, 0, .6f),
                Pic("🚗", 1100, -60, 820).Moves(200, -60, 0, .7f).Sounds("fx:whoosh", 0),
                Friend("pip", -480, Pose.Refuse, 1, -400).FacingRight())),
        ],
        [
            ("fox", "A banana! Yellow: wait!", OnTheStreet(1.4f, 200,
                FoxIsTheLight("🍌", 260, 1, -380),
                Pic("🚗", -480, -150, 460))),
            ("bear hungry", "I can wait. Mmm, a banana!", OnTheStreet(1.9f, -200,
                Friend("bear", -170, Pose.Clap, 1.9f, -780).Feels(Feeling.Hungry).Looks(8, -5),
                Friend("fox", 720, Pose.PointUp, 1.5f, -820),
                Pic("🍌", 390, 90, 360))),
        ],
        [
            ("fox", "And a frog! Green: go!", OnTheStreet(2, 0,
                Friend("fox", 330, Pose.PointUp, 1.8f, -1000),
                Friend("🐾🐸", 60, Pose.Laugh, .95f, 0).Floating())),
            ("pip surprised", "Go, go, go! Not so fast!", OnTheStreet(1.5f, 300,
                Pic(fast, 1300, -100, 760).Moves(-1400, -100, .5f, 1).Moves(1300, -100, 1.5f, .02f).Moves(560, -100, 1.6f, .5f).Sounds("fx:whoosh", .5f),
                Friend("pip", -370, Pose.Head, 1.3f, -420).Feels(Feeling.Surprised).Turns(16, 1, .3f).Turns(0, 2, .4f),
                Pic("💨", 30, 130, 430).Mirrored().Comes(1))),
        ],
        [
            // From roof to roof.
            ("pip laughs", "Oh no! Your green light can jump!", OnTheStreet(1.4f, 0,
                Pic("🚗", 60, -170, 520),
                Pic("🚌", 640, -90, 640),
                Friend("🐾🐸", -480, Pose.Jump, .6f, 0).Moves(-200, 200, .2f, .3f).Moves(60, 20, .5f, .3f).Moves(330, 230, 1.2f, .3f).Moves(620, 130, 1.5f, .3f).Floating(),
                Friend("pip", -600, Pose.Laugh, 1.3f, -440))),
            ("fox worried", "Come back, green light! Come back!", View(Place.Hills, Mood.Evening, 1.4f, 200, 40,
                Friend("🐾🐸", 620, Pose.Jump, .8f, 60).Floating().Bobs(0, 130, .2f).Bobs(0, 130, 1),
                Friend("fox", -200, Pose.Run, 1.4f, -430).AtIt().FacingRight().Feels(Feeling.Worried),
                Near("wildflowers", 800, -390, 700))),
        ],
        [
            // It likes to be up there.
            ("👮🏻", "The traffic light is fixed. Thank you, Fox!", View(Place.Street, Mood.Evening, 1.4f, 200, 60,
                Light("green", 200, 580, -430),
                Friend("🐾🐸", 200, Pose.Sit, .6f, 145),
                Friend("👮🏻", -380, Pose.Wave, 1.2f, -470),
                Friend("fox", 620, Pose.Clap, 1.1f, -430).Feels(Feeling.Proud))),
            ("fox yummy", "Now I can eat my red light. Yum!", View(Place.Street, Mood.Night, 1.9f, -200, 0,
                Friend("fox", -100, Pose.Eat, 1.9f, -780, "🍎").Feels(Feeling.Yummy),
                Friend("🐾🐸", 580, Pose.Clap, 1.1f, -400))),
        ])
        .Speaks("👮🏻", with: "dad");

    // All of it stands by the road, and does something when it is found.
    public Node V2()
    {
        // Inside V2 this name hides the Sign with four arguments that Told calls for the written
        // word. The fixed 60 and 310 repeat the y and width of the "stop" and "wait" places below,
        // so sign and place must be changed together.
        Node Sign(Sprite picture, float x) => Pic(picture, x, 60, 310);
        // The pole is 440 high around -210, so it reaches from -430, which is Kerb, up to 10. That
        // is behind the sign, whose lower edge is at 60 - 155 = -95. The poles belong to the
        // landscape and not to the signs, so a sign can wobble while its pole stands still.
        Node Post(float x) => Box(x, -210, 30, 440, 12, "#C3CCDB", "#8191AD");
        // Words[..5], TheirPages and the five Playing entries all run in the order traffic light,
        // stop, wait, helmet, fast; keep them in step, and keep at least five words. In each entry
        // the first picture after the four numbers is the thing at rest, and the rest is what
        // plays when it is found, so the thing is drawn again there. The lamps hand over at shared
        // times: green leaves at .4 as yellow appears, yellow leaves at .9 as red appears, and red
        // gives way to green at 1.9. Change such a pair together, or two lamps shine at once, or
        // none.
        return LookFirst.ToldThenTap(Words[..5], TheirPages(),
            [Landscape(Place.Street, 1.4f, 0, 60), Post(-410), Post(-70)],
            Playing("traffic light", 720, -60, 260, 740, Lamps(3, 720, 740, Kerb),
                Light("green", 720, 740, Kerb).Leaves(.4f), Light("yellow", 720, 740, Kerb).Appears(.4f).Leaves(.9f), Light("red", 720, 740, Kerb).Appears(.9f).Leaves(1.9f), Light("green", 720, 740, Kerb).Appears(1.9f)),
            Playing("stop", -410, 60, 310, 340, Sign(stopSign, -410), Sign(stopSign, -410), Pic("🚕", 1300, -250, 420).Moves(-150, -250, .1f, .6f).Sounds("fx:whoosh", .1f)),
            Playing("wait", -70, 60, 310, 340, Sign(Wait, -70), Sign(Wait, -70).Wobbles(14, .1f).Wobbles(14, .8f), Friend("mouse", -70, Pose.Wave, .8f, -400)),
            Playing("helmet", -750, -250, 340, 320, Pic(helmet, -750, -270, 340), Friend("🐥", -750, Pose.Laugh, 1, -400), Pic(helmet, -750, -270, 340).Moves(-750, 90, .1f, .4f)),
            Playing("fast", 290, -240, 460, 320, Pic(fast, 290, -230, 450), Pic(fast, 290, -230, 450).Moves(-1500, -230, 0, .6f).Moves(1500, -230, .6f, .02f).Moves(290, -230, .65f, .4f).Sounds("fx:whoosh", 0)));
    }

    /// <summary>
    /// The order must stay that of the first five words, because a page holds its word only as a
    /// painted sign. The times inside a page depend on each other. Under "traffic light" the lamps
    /// come at 0, .7 and 1.4, and the ducks walk at 2.2, when the third is there. Under "helmet"
    /// the loose helmet flies from .2 for .7 and leaves at .9, just when the fox wears his; if only
    /// one of these changes, there are two helmets for a moment, or none.
    /// </summary>
    static Node[] TheirPages() =>
    [
        Told("traffic light", 1.4f, -200,
            Lamps(1, 60, 900, -430), Lamps(2, 60, 900, -430).Appears(.7f), Lamps(3, 60, 900, -430).Appears(1.4f),
            Friend("🦆", -480, Pose.Stand, .8f, -380).FacingRight().Moves(-260, -380, 2.2f, 1.5f),
            Friend("🐥", -700, Pose.Stand, .55f, -370).FacingRight().Moves(-480, -370, 2.2f, 1.5f),
            Friend("🐥", -830, Pose.Stand, .55f, -390).FacingRight().Moves(-640, -390, 2.2f, 1.5f),
            Pic("🚗", 620, -150, 520)),
        // Somebody small has time to cross.
        Told("stop", 1.5f, 200,
            Box(-300, -130, 40, 640, 14, "#C3CCDB", "#8191AD"),
            Pic(stopSign, -300, 100, 470),
            Pic("🚕", 1400, -80, 760).Moves(500, -80, .2f, .8f).Sounds("fx:whoosh", .2f),
            Friend("🐌", -60, Pose.Stand, .7f, -380).Moves(-130, -380, 0, 5)),
        Told("wait", 1.3f, 0,
            Friend("fox", -420, Pose.Kick, 1.2f, -430).AtIt().FacingRight().Feels(Feeling.Surprised),
            Friend("bear", -690, Pose.Hug, 1.2f, -440).FacingRight().Feels(Feeling.Worried),
            Pic("🚌", 1500, -60, 980).Moves(430, -60, .4f, 1).Sounds("fx:whoosh", .4f)),
        Told("helmet", 1.8f, -200,
            Pic("🚲", -600, -190, 620),
            Friend("fox", 100, Pose.Head, 1.5f, -640).Wears(helmet, .9f).Does(Pose.Cheer, 1).Feels(Feeling.Proud),
            Pic(helmet, 620, -130, 400).Moves(100, 200, .2f, .7f).Leaves(.9f)),
        // A snail turns round and round behind it.
        Told("fast", 1.5f, 100,
            Friend("🐌", -560, Pose.Cheer, 1, -390).Feels(Feeling.Surprised),
            Pic("💫", -560, 60, 230).Turns(720, .8f, 4).Comes(.8f),
            Pic(fast, 1300, -120, 760).Moves(-1500, -120, .2f, .7f).Moves(1400, -120, .9f, .02f).Moves(330, -120, 1, .5f).Sounds("fx:whoosh", .2f)),
    ];

    /// <summary>
    /// The written word is added after the pictures, always at 640, 420, whatever zoom and x the
    /// page has. Pictures given to Told should therefore leave that corner free, as a big one there
    /// would share the place with the word.
    /// </summary>
    static Node Told(string word, float zoom, float x, params IEnumerable<IPiece?> with) => OnTheStreet(zoom, x, [.. with, Sign(word, 640, 420, 80)]);

    /// <summary>
    /// A speaker may have a mood after the name, as in "👮🏻 angry" or "fox shy", while the Speaks at
    /// the end names the policeman alone. V1 ties him to "dad" in the same way, so change both, or
    /// he will differ from one scene to the other.
    /// </summary>
    public Node V3()
    {
        // The first View has neither speaker nor line: it is the picture for the talk as a whole,
        // and it already shows the quiet night of the ending. Then each row is speaker, line and
        // page. In the first row the bike moves from 0 to .8, and only then does the apple fly up
        // for .2 and fall from 1 for .3; a longer ride needs later times for the apple too. The
        // helmet is handed on from page to page: the snail's row slides it towards the fox, and in
        // the next row he has it behind him.
        return TalkInPictures(
            View(Place.Park, Mood.Night, 1.2f,
                Pic("🌕", 330, 260, 330),
                Friend("👮🏻", -330, Pose.SitOnTheGround, 1.1f, -360).Feels(Feeling.Happy),
                Friend("fox", 60, Pose.SitOnTheGround, 1.1f, -360).Feels(Feeling.Happy),
                SnailInHelmet(520, .8f, Pose.Sleep, -360)),
            ("👮🏻 angry", "Stop, Fox! Where is your helmet?", View(Place.Park, Mood.Evening, 1.3f, 200,
                Friend("fox", 1100, Pose.RideABike, 1.15f, -400).AtIt().Feels(Feeling.Surprised).Moves(380, -400, 0, .8f),
                Pic("🍎", 330, 0, 130).Moves(60, 120, .8f, .2f).Moves(-100, -330, 1, .3f).Turns(200, .8f, .6f),
                Friend("👮🏻", -430, Pose.Refuse, 1.35f, -560).Feels(Feeling.Angry))),
            ("fox shy", "It's at home.", View(Place.Park, Mood.Evening, 1.9f, -200, 40,
                Pic("🚲", 520, -210, 700),
                Friend("fox", -170, Pose.Head, 1.8f, -760).Feels(Feeling.Shy))),
            // Even the birds have one.
            ("👮🏻 worried", "You can't ride your bike without a helmet!", View(Place.Park, Mood.Evening, 1.5f, 100,
                Friend("👮🏻", -260, Pose.Explain, 1.4f, -600).Feels(Feeling.Worried),
                Friend("🦆", 330, Pose.Stand, .9f, -400, wears: helmet),
                Friend("🐥", 620, Pose.Stand, .7f, -390, wears: helmet),
                Friend("🐥", 820, Pose.Stand, .7f, -370, wears: helmet))),
            ("snail", "You can have my helmet, Fox!", View(Place.Park, Mood.Evening, 1.7f, 300, 40,
                Friend("fox", -560, Pose.Kneel, 1.1f, -400).Feels(Feeling.Surprised).Looks(8, 6),
                Friend("🐌", 370, Pose.Wave, 1.7f, -460),
                Pic("tufts", 330, -440, 1300),
                Pic(helmet, -20, -300, 330).Moves(-200, -300, .4f, 1))),
            ("fox surprised", "Snail! Are you really that fast?", View(Place.Park, Mood.Evening, 1.9f, 0, 40,
                Friend("fox", 60, Pose.Shrug, 1.7f, -740).Feels(Feeling.Surprised).Looks(-8, 8).Behind(Pic(helmet, 0, 0, 0), -.46f, .34f),
                Friend("🐌", -640, Pose.Stand, .7f, -370).FacingRight())),
            // As far as a finger is wide.
            ("snail", "Yes, I am! Look! Zoom!", View(Place.Park, Mood.Evening, 1.8f, -300, 40,
                Friend("🐌", 60, Pose.Cheer, 1.8f, -430).FacingRight().Feels(Feeling.Proud).Moves(160, -430, .8f, 4),
                Pic("💨", -560, -150, 520).Mirrored().Comes(.8f),
                Pic("tufts", 60, -420, 1300))),
            ("fox happy", "Ha, ha! I can wait.", View(Place.Park, Mood.Night, 1.5f, 200, 40,
                Pic("🌕", 330, -60, 460).Moves(330, 230, .2f, 3),
                Friend("fox", -280, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Laughs),
                Friend("🐌", 480, Pose.Walk, .7f, -350).Moves(430, -350, 0, 5))),
            ("👮🏻 happy", "Good! Slow is nice, too.", View(Place.Park, Mood.Night, 1.4f, -100, 40,
                Pic("🌕", -620, 200, 300),
                Friend("👮🏻", 180, Pose.SitOnTheGround, 1.25f, -390).Feels(Feeling.Happy),
                Friend("🐌", -380, Pose.Sleep, 1, -370),
                Pic("💤", -250, 60, 170))))
            .Speaks("👮🏻", with: "dad");
    }
}
