/*
 * Builds a ten-page picture quiz and the closing scene after it. A page holds a spoken line, the
 * name of the right answer and a view with three objects made by Thing, of which the right one
 * gets an animation of its own. Pip supplies the standing figure for most pages. V8 first makes
 * the figures that change once the answer is found, then the pages, and last wraps the quiz with a
 * counter and the ending.
 */
namespace Kestova.Camps;

// Everybody brings something to Pip. She can fix it all, and something is always left.
public sealed partial class C3_L17
{
    /// <summary>
    /// At x -720 she leaves the space to her right free; on the pages that use her, no object
    /// stands further left than -330.
    /// </summary>
    static Node Pip(Pose pose = Pose.Stand, Sprite? holds = null) => Friend("pip", -720, pose, 1.1f, -400, holds).FacingRight();

    /// <summary>Something on the ground, and what happens with it.</summary>
    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> does)
    {
        // The name is also the answer word and stays as it is, while the picture may be called
        // something else: "wheel" answers a page and "bike wheel" is drawn. A name without a case,
        // such as "broken wheel", is itself the picture's name.
        Sprite picture = name switch { "wheel" or "seat" => $"bike {name}", "tools" => Tools, "screw" => Screw, "oil" => Oil, "bell" => "🔔", "chair" => "broken-chair", _ => name };
        Node There() => Pic(picture, x, -400 + size * .42f, size);
        // Adding .42 of the size to -400 keeps big and small objects on one ground: 640 gives
        // -131.2, so the scenes put a replacement picture of that size near -130. With nothing in
        // `does`, a second plain picture is passed. Any() already starts reading the sequence, so
        // pass a finished list, not a lazy one that builds nodes as it is read.
        return Spot(name, x, -400 + size * .42f, size * .85f, size * .85f, There(), does.Any() ? does : [There()]);
    }

    public Node V8()
    {
        // Each of these is needed twice, as a figure in its page and as Instead.of, which must
        // point to the very same node; that is why they have variables.
        Node robot = Friend("robot", 130, Pose.Head, 1.3f, -400).Feels(Feeling.Worried), squeak = Friend("mouse", 230, Pose.Mouth, 1.2f, -400), panda = Friend("panda", -370, Pose.Knees, 1.1f, -400).Feels(Feeling.Sad),
            waits = Friend("fox", -300, Pose.Shrug, 1.15f, -400).Feels(Feeling.Worried), tired = Friend("mouse", -390, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Tired),
            sits = AsOne(Pic("bike seat", -330, -230, 330), Friend("fox", -330, Pose.Sit, 1, -260));
        // The second value of a page must equal the name of one of its Things. Animation times are
        // start and length: on the first page the hammer's last stroke runs from .55 to .8, and at
        // .9 the broken wheel leaves as the new one comes in its place. On the red box page the
        // index sends the tools to x -130, 230 and 590, starting at .1, .25 and .4.
        var quiz = By(new C3_L03_V8(), () => AskOnPages(Place.Street, "fox",
            new("<by=pip>Oh no! My wheel isn't round now.", "broken wheel", View(Place.Street, 1.4f, 200,
                Pip(Pose.Hold, "🔧"),
                Thing("broken wheel", -120, 640, Pic("broken wheel", -120, -130, 640).Leaves(.9f),
                    Pic("🔨", 130, 170, 330).Turns(60, 0, .25f).Turns(0, .3f, .2f).Turns(60, .55f, .25f), Pic("bike wheel", -120, -130, 640).Comes(.9f).Sounds("fx:pop", .9f)),
                Thing("bell", 400, 340),
                Thing("wheel", 755, 340))),
            new("It's round and new. Roll, roll, roll!", "wheel", View(Place.Park, 1.4f, -200, 60,
                Pip(Pose.Clap),
                Thing("broken wheel", -290, 420),
                Thing("wheel", 260, 680, Pic("bike wheel", 260, -115, 680).Floating().Turns(-720, 0, 2), Friend("🐁", 260, Pose.Run, 1, -340)),
                Thing("seat", 735, 380))),
            new("<by=robot>My head is loose! Turn it, and turn it again.", "screw", View(Place.Laboratory, 1.4f, 0, 60,
                Pip(Pose.Think), robot,
                Thing("tools", -330, 400),
                Thing("screw", 480, 340, new Instead { of = robot }, Friend("robot", 130, Pose.Dance, 1.3f, -400).Feels(Feeling.Happy),
                    Pic(Screw, 330, -60, 260).Turns(900, 0, 1.4f), Pic("🎶", 460, 260, 230).Comes(.6f)),
                Thing("oil", 755, 340))),
            // It isn't the door.
            new("<by=mouse>Squeak, squeak! One drop, please.", "oil", View(Place.Garden, 1.6f, 200, 60,
                Pip(Pose.Ears), squeak,
                Thing("wheel", -260, 420),
                Thing("oil", 520, 380, new Instead { of = squeak }, Friend("mouse", 230, Pose.Shrug, 1.2f, -400).Feels(Feeling.Surprised),
                    Pic(Oil, 440, 250, 400).Mirrored().Turns(16, 0, .3f), Pic("💧", 270, 240, 130).Comes(.3f).Moves(240, 60, .4f, .4f)),
                Thing("bell", 790, 280))),
            new("They all live in a red box.", "tools", View(Place.Street, 1.5f, -200,
                Pip(Pose.Beckon),
                Thing("screw", -290, 380),
                Thing("tools", 240, 640, [Pic(Tools, 240, -131, 640),
                    .. new Sprite[] { "🔧", "🪛", "🔨" }.Select((tool, i) => Pic(tool, 240, 0, 300).Moves(-130 + i * 360, 250, .1f + i * .15f, .4f).Turns(200 - i * 160, .1f, .8f))]),
                Thing("oil", 735, 380))),
            new("Crack! Panda can't sit on it. Fix it, please!", "chair", View(Place.Kitchen, 1.4f, 100, 60,
                Pip(Pose.Hold, "🔨"), panda,
                Thing("chair", 90, 560, new Instead { of = panda }, Pic("🪑", 120, -130, 640), Friend("panda", 120, Pose.Sit, .9f, -130).Floating().Feels(Feeling.Happy)),
                Thing("seat", 520, 300),
                Thing("broken wheel", 800, 260))),
            new("w, w! I need a new, round wheel. Where is it?", "wheel", View(Place.Street, Mood.Evening, 1.3f, 200, 60,
                waits,
                Thing("wheel", 190, 400, new Instead { of = waits }, Bike.Ridden("fox", -300, -110, 640).Moves(90, -110, .2f, 1.4f).Sounds("fx:ding", .2f)),
                Thing("broken wheel", 530, 270),
                Thing("bell", 800, 250))),
            new("Mouse is tired. Where can she sit?", "seat", View(Place.Park, Mood.Evening, 1.5f, -200, 60,
                Pip(Pose.Explain), tired,
                Thing("seat", 90, 620, new Instead { of = tired }, Pic("bike seat", 90, -140, 620), Friend("mouse", 40, Pose.Sit, .9f, -60).Feels(Feeling.Content)),
                Thing("bell", 535, 300),
                Thing("oil", 805, 250))),
            new("It's small. Without it, my seat falls off!", "screw", View(Place.Garden, Mood.Evening, 1.4f, 0, 60,
                Friend("pip", -760, Pose.Hold, .9f, -400, "🔧").FacingRight(), sits,
                Thing("wheel", 90, 440),
                // Somebody has turned it the wrong way.
                Thing("screw", 440, 270, new Instead { of = sits }, Pic(Screw, -330, -260, 230).Turns(600, 0, .6f),
                    Friend("fox", -330, Pose.Fly, 1, -130).Feels(Feeling.Surprised).Moves(-330, 0, .4f, .4f), Pic("bike seat", -330, -100, 330).Moves(-330, 20, .4f, .4f)),
                Thing("bell", 755, 300))),
            new("Ring, ring! Here we come!", "bell", View(Place.Street, Mood.Night, 1.5f, 200, 60,
                Pip(Pose.Wave),
                Thing("tools", -270, 400),
                Thing("bell", 260, 640, Pic("🔔", 260, -60, 700).Floating().Wobbles(30, 0).Wobbles(30, .7f).Sounds("fx:ding", .1f),
                    Pic("🎶", 640, 230, 260).Comes(.2f), Friend("🐦", -60, Pose.Cheer, .7f, 100).Comes(.3f)),
                Thing("seat", 745, 360)))));
        // The cord runs between the bike at x 280 and the cart at -410, so moving either means
        // moving an end of the cord as well.
        return WithCounter(quiz, View(Place.Street, Mood.Night, 1.3f, 0, 60,
                Cord("#C9A26B", 14, new(90, -230), new(-210, -250)),
                Pic("wooden-cart", -410, -230, 560),
                Friend("mouse", -520, Pose.Cheer, .7f, -150), Friend("panda", -330, Pose.Wave, .75f, -150),
                Bike.Ridden("fox", 280, -110, 660),
                Pic("bike wheel", -1200, -270, 300).Turns(-900, 0, 3).Moves(-810, -270, 0, 2.4f),
                Friend("pip", 810, Pose.Shrug, .95f, -400).Feels(Feeling.Surprised)))
            .Ends("pip", "It all works! But look! Here is a wheel!");
    }
}
