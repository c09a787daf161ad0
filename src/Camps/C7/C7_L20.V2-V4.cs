/*
 * Builds three exercises of the lesson as trees of nodes: two where a figure is found in a
 * picture, and between them one where a missing word is put into a sentence. Small helpers put
 * together a figure and its furniture from a place and a size, so that one group serves both a
 * crowded question picture and a close-up. In the picture exercises an answer is a plain string
 * that has to be the name of a Spot in the same view. Pieces are listed from back to front, which
 * is why water, duvets and mud come after what they cover.
 */
namespace Kestova.Camps;

// The bath runs over, and soon the whole street has one.
public sealed partial class C7_L20
{
    /// <summary>
    /// The fox's brown is the same as that of the dirty Steps in the bathroom, so the trail visibly
    /// belongs to him. Change the two colours together.
    /// </summary>
    static Node Muddy(float x, Pose pose, float size, float y = Ground) => Friend("fox", x, pose, size, y).Dressed("#6B4632", "#6B4632", shoes: "#4B3220", hands: "#4B3220").OnFace(Pic("mud on a nose", 0, 0, 0), .34f, .36f);

    /// <summary>Whoever sits in it is behind its front.</summary>
    static Node Steps(float from, float to, Color color) => AsOne(Enumerable.Range(0, 5).Select(i => Oval(from + (to - from) * i / 4, -290 - i % 2 * 44, 80, 36, color)));

    /// <summary>
    /// The place's own bath is taken out because the scenes bring a Bath of their own, at the spot
    /// and size they need. Without this there would be two.
    /// </summary>
    static Node Bathroom(params IEnumerable<IPiece?> there) => Page(Place.Bathroom, there).Bare(Furnishing.Bath);

    // The street is a river now, and whoever is in bed goes by boat.
    static Node Afloat(Mood hour, float zoom, params IEnumerable<IPiece?> there) => View(Place.Street, hour, zoom, 0, 60, [.. there, Flat("water", 0, -450, 2000, 420, "#4FA8DEC8", 0)]);

    /// <summary>
    /// The order matters: bed, then mouse, then duvet, so that the duvet covers her. Offsets and
    /// lengths are multiplied by size to keep the group's shape. At .74 the bed measures 666 and
    /// the mouse lies 111 to the left of x.
    /// </summary>
    static Node MouseInBed(float x, float y, float size, Pose pose = Pose.WakeUp, Sprite? wears = null) => AsOne(
        Near("wooden bed", x, y, 900 * size), Friend("mouse", x - 150 * size, pose, size, y - 60 * size, wears: wears).Floating(), Duvet(x + 60 * size, y - 20 * size, 560 * size, 190 * size, Color.Blue));

    /// <summary>
    /// She or he who calls this places the chair; the panda follows from it, 250 lower at full size
    /// and 185 lower at .74. The pose stays Read even when the feeling is Asleep, since he nods off
    /// over his book.
    /// </summary>
    static Node PandaInAChair(float x, float y, float size, Feeling feeling = Feeling.Asleep) => AsOne(
        Pic(Dyed("armchair", "#F2647A"), x, y, 760 * size).Floating(), Friend("panda", x, Pose.Read, size, y - 250 * size).Feels(feeling));

    /// <summary>
    /// The bear is handed to Bath and not laid next to it, so that the front of the bath can hide
    /// his lower half. His y hangs on the bath's y and size, so moving the bath takes him along.
    /// </summary>
    static Node BearInTheBath(float x, float y, float size, Pose pose = Pose.Cheer) => Bath(x, y, 1000 * size, Friend("bear", x, pose, size, y - 190 * size));

    /// <summary>
    /// The last number given to Bobs grows by .15 from duck to duck, which keeps them from bobbing
    /// in step: four ducks get .2, .35, .5 and .65. The x is the middle that the offsets of the row
    /// are added to.
    /// </summary>
    static Node Ducks(int count, float x, float y, float size, float step) => AsOne(SideBySide(count, step).Select((aside, i) => Pic("rubber-duck", x + aside, y, size).Bobs(0, 30, .2f + i * .15f)));

    /// <summary>
    /// In Timeline, dirty is 1 or -1 and mirrors the whole scene. With 1 the brown steps stand at
    /// 900, 750, 600, 450 and 300, the muddy fox at 620 and the clean one at -620; with -1 all of
    /// these change sides, so the side alone doesn't give the answer away. In a Spot the later
    /// pieces show the same figure in a new pose, so whatever belongs to its first look must be one
    /// piece. InTheStreet keeps its three spots in place, and only the hour, the line and the
    /// answer differ.
    /// </summary>
    public Node V2()
    {
        // He comes from the right, and then from the left.
        static Node Timeline(int dirty) => Bathroom(
            Steps(dirty * 900, dirty * 300, "#6B4632"), Steps(dirty * -300, dirty * -900, "#9BD3F2"),
            Spot("in it", 0, -60, 700, 640, Bath(0, -190, 760, Friend("fox", 0, Pose.Sing, .95f, -290))),
            Spot("before", dirty * 620, -40, 460, 680, Muddy(dirty * 620, Pose.Wave, 1.25f),
                Muddy(dirty * 620, Pose.Dance, 1.25f), AsOne(new[] { (-260f, 260f, 230f), (60, 130, 170), (250, 330, 210), (390, 90, 150) }.Select((spot, i) => Pic("mud that drips", spot.Item1, spot.Item2, spot.Item3).Comes(.2f + i * .15f)))),
            Spot("after", dirty * -620, -40, 460, 680, Friend("fox", dirty * -620, Pose.Cheer, 1.25f),
                Friend("fox", dirty * -620, Pose.Dance, 1.25f), Flat("water", 0, -800, 2000, 520, "#4FA8DEC8", 0).Moves(0, -480, .2f, 2)));
        // Who is where: the bath, the bed and the armchair float by.
        static QuestionPage InTheStreet(Mood hour, string line, string answer, string reply, Node then) => new QuestionPage(line, answer, Afloat(hour, 1.2f,
            Spot("have a bath", -620, -20, 600, 460, BearInTheBath(-620, -150, .7f)),
            Spot("wake up", 30, -20, 640, 480, MouseInBed(30, -110, .74f)),
            Spot("fall asleep", 670, 0, 480, 560, PandaInAChair(670, -50, .74f))), reply).Then(then);
        // Five questions, then five closing pages that tell the same facts in the same order. An
        // answer passed to InTheStreet must be one of its three spot names, and the view passed
        // last shows that one figure close up. On the last page the number of ducks is also in the
        // sentence, so change both together.
        return AskOnPages(Place.Bathroom, "owl",
            new("Find Fox before his bath!", "before", Timeline(1), "That's before the bath. Don't shake, Fox!"),
            new("Now find him after his bath!", "after", Timeline(-1), "That's after the bath. Fox, turn off the water!"),
            InTheStreet(Mood.Day, "The sun is up! Who is waking up?", "wake up", "Mouse is waking up. Good morning, Captain!",
                Afloat(Mood.Day, 1.3f, MouseInBed(300, -100, 1.25f, Pose.UseATelescope, "pirate hat").Moves(-300, 0, .3f, 2.5f))),
            InTheStreet(Mood.Night, "It's dark now. Who is falling asleep?", "fall asleep", "Panda is asleep, and he's snoring like a ship's horn.",
                Afloat(Mood.Night, 1.45f, PandaInAChair(0, -20, 1.35f).Turns(6, .2f, .8f).Turns(-6, 1, .8f), Pic("💤", 430, 300, 230).Comes(.1f))),
            InTheStreet(Mood.Evening, "Who is having a bath in the street?", "have a bath", "Bear is having a bath. And so is the street!",
                Afloat(Mood.Evening, 1.3f, BearInTheBath(0, -100, 1.35f, Pose.Sing), Ducks(4, 0, -200, 190, 300).Comes(.1f))))
            .After(
                ([("", "Fox is dirty before the bath.")], Bathroom(Steps(-900, -300, "#6B4632"), Bath(420, -190, 1000), Muddy(-220, Pose.Cheer, 1.4f))),
                ([("", "He's clean after the bath.")], Bathroom(Steps(60, 900, "#9BD3F2"), Bath(-420, -190, 1000), Friend("fox", 360, Pose.Dance, 1.4f), Pic("✨", 690, 230, 200))),
                ([("", "Mouse is waking up. The sun is tickling her nose!")], Afloat(Mood.Day, 1.4f, Pic("☀️", 560, 290, 420), MouseInBed(-60, -80, 1.5f))),
                ([("", "Panda is falling asleep on page two.")], Afloat(Mood.Night, 1.6f, PandaInAChair(0, -20, 1.4f), Pic("💤", 430, 300, 230))),
                ([("", "Bear is having a bath with nine ducks.")], Afloat(Mood.Evening, 1.3f, BearInTheBath(0, -90, 1.4f), Ducks(9, 0, -200, 170, 205))));
    }

    /// <summary>
    /// Each scene is a function of done, giving one picture with the gap open and one with the word
    /// found. A piece that is only in one of them is null in the other. Snail uses the same call
    /// for both: Moves goes to 70, where it already stands, or to 360, past the white line. The
    /// sheep jump in an arc, as one 230 from the middle is at 210 - 69 = 141, and all lie at 130
    /// when asleep. The bathroom goes without its bath because only the second picture has one,
    /// with the rabbit in it.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Bedroom,
        new("Rrring! Open one eye, then the other. It's time to …", "wake up", "fall asleep, have a bath", "Wake up! Oh, the alarm clock is running away.", new(Place.Bedroom), done =>
        [
            done ? Friend("pip", -330, Pose.Run, 1.5f, -340).FacingRight() : Friend("pip", -420, Pose.SleepInBed, 1.4f, -340), Pic("⏰", done ? 250 : 290, done ? -130 : -150, 430).Floating().Wobbles(12, .2f).Wobbles(12, .8f),
        ]),
        new("One sheep, two sheep, three … Soon Mei can …", "fall asleep", "wake up, have a bath", "She's falling asleep. And so are the sheep!", new(Place.Bedroom, Mood.Night), done =>
        [
            Friend("mei", -330, Pose.SleepInBed, 1.5f, -340).Feels(done ? Feeling.Asleep : Feeling.Tired),
            .. SideBySide(3, 230).Select((x, i) => Friend("🐑", x - 490, done ? Pose.Sleep : Pose.Jump, .6f, done ? 130 : 210 - Math.Abs(x) * .3f).Floating().Meant()),
        ]),
        new("Warm water, a duck and a lot of foam. Let's …", "have a bath", "get dressed, go to bed", "Let's have a bath! Who else is in the foam?", new(Place.Bathroom) { Without = Furnishing.Bath }, done =>
        [
            done ? Bath(-180, -160, 1150, Friend("rabbit", -330, Pose.Cheer, 1.2f, -270), Friend("🦭", 110, Pose.Cheer, 1.2f, -220).Moves(110, -100, .1f, .4f)) : AsOne(Friend("rabbit", -200, Pose.Hold, 1.2f, holds: "rubber-duck"), Pic("🫧", 90, 230, 230)),
        ]),
        new("The runners are still waiting. It's one minute … the race.", "before", "after, under", "It's before the race. Snail, come back!", new(Place.Hills), done =>
        [
            Friend("fox", -700, done ? Pose.Shrug : Pose.Bow, 1.1f, -330).FacingRight(), Friend("panda", -330, done ? Pose.Laugh : Pose.Bow, 1.1f, -330).FacingRight(),
            AsOne(Cut("M 0 0 L 60 0 L -30 150 L -110 150 Z", 6, Color.White).At(130, -330), Box(330, -60, 22, 560, 8, "#8A5A3C"), Pic("🏁", 230, 160, 300)),
            Friend("snail", 70, size: 1.1f, y: -360).FacingRight().Moves(done ? 360 : 70, -360, .2f, 2), done ? Pic("💨", 0, -250, 200) : null,
        ]),
        new("The race is over, and Snail has a medal. It's … the race.", "after", "before, under", "After the race everybody is asleep. Only Snail isn't!", new(Place.Hills, Mood.Evening), done =>
        [
            Friend("panda", -680, done ? Pose.Sleep : Pose.SitOnTheGround, 1.1f, -330).Feels(Feeling.Tired), Friend("fox", 290, done ? Pose.Sleep : Pose.SitOnTheGround, 1.1f, -330).Feels(Feeling.Tired),
            Pic("podium", -200, -260, 420), Friend("snail", -200, size: 1.3f, y: -170).Meant().Feels(Feeling.Proud), Pic("🥇", -260, -60, 190),
        ]));

    // The water has carried them all to a farm.
    public Node V4()
    {
        // Nearly everyone on the farm who isn't in a bath is at y -330, here and in Brown. That
        // lets a figure change its pose after the answer without jumping up or down.
        static Node InBed(string who, float x, float size, Pose pose = Pose.SleepInBed) => Friend(who, x, pose, size, -330);
        // The four patches come after the figure, so they lie on it, and their offsets and sizes
        // grow with it. For size 1.2 at x 60 the first patch is at 60 - 36 = 24 and -330 + 132 =
        // -198, with size 240. The pose doesn't move the mud, so a sitting and a cheering sheep
        // wear it in the same places.
        static Node Brown(string who, float x, float size, Pose pose = Pose.Sit) => AsOne([Friend(who, x, pose, size, -330),
            .. new[] { (-30f, 110f, 200f), (70, 50, 150), (-70, 330, 130), (50, 370, 110) }.Select(mud => Pic("mud that drips", x + mud.Item1 * size, -330 + mud.Item2 * size, mud.Item3 * size))]);
        // How round the panda is tells the time of the last question: 0 before breakfast, .5 while
        // he eats and 1 after it. The feeling goes the same way, from Hungry to Content.
        var (thin, full) = (Friend("panda", -600, Pose.Beg, 1.2f, -330).Round(0).Feels(Feeling.Hungry), Friend("panda", 600, Pose.Shoulders, 1.2f, -330).Round(1).Feels(Feeling.Content));
        // Only the spot that is the answer has pieces after its first one, so a new answer needs
        // them too. The other spots are wrong choices, and some carry a name that is right on
        // another page, like the pig's bath. Replies lean on the pictures: the rooster goes from
        // 560 to 330 and up to 200, onto the fox's head, and so becomes the loud hat. At the end
        // five pancakes are stacked 120 apart, from -270 up to 210.
        return AskOnPages(Place.Farm, "panda",
            new QuestionPage("One sheep, two sheep, thr… Who is falling asleep?", "fall asleep", View(Place.Farm, Mood.Night, 1.2f, 0, 60,
                Spot("fall asleep", -380, -60, 900, 620, AsOne(InBed("panda", -380, 1.2f).Feels(Feeling.Tired)),
                    InBed("panda", -380, 1.2f), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐑", -700 + i * 130, Pose.Sleep, .5f, 20 + i * 10).Floating().Meant().Comes(.2f + i * .3f)))),
                Spot("have a bath", 560, -60, 700, 560, Bath(560, -200, 740, Friend("🐖", 560, Pose.Cheer, .95f, -290)))),
                "<by=pip>Panda is asleep. And so are the sheep!").Or("doing/rabbit/BrushTeeth"),
            new QuestionPage("He's pink under the mud. Who must have a bath?", "have a bath", View(Place.Farm, Mood.Day, 1.2f, 0, 60,
                Spot("have a bath", -560, -60, 560, 620, Brown("🐖", -560, 1.2f), Bath(-460, -190, 900, Friend("🐖", -460, Pose.Cheer, 1.2f, -260)), Pic("🫧", -30, 160, 240).Moves(0, 400, .3f, 4)),
                Spot("sheep", 60, -60, 560, 620, Brown("🐑", 60, 1.2f)),
                Spot("dog", 620, -60, 560, 620, Brown("🐕", 620, 1.2f))),
                "The pig is having a bath. He is pink after all!"),
            new QuestionPage("Cock-a-doodle-doo! Who is waking up?", "wake up", View(Place.Farm, Mood.Evening, 1.25f, 0, 60,
                Spot("have a bath", -560, -60, 640, 560, Bath(-560, -210, 700, Friend("🐖", -560, Pose.Cheer, .9f, -290))),
                Spot("wake up", 330, -60, 860, 700, AsOne(InBed("fox", 330, 1.2f).Feels(Feeling.Surprised), Friend("🐓", 560, Pose.Cheer, .8f, 60).Floating().Meant()),
                    Friend("fox", 330, Pose.WakeUp, 1.1f, -330).Wears(Clothes.Pyjamas), Friend("🐓", 330, Pose.Cheer, .55f, 200).Meant())),
                "Fox is waking up. What a loud hat!").Or("doing/rabbit/SleepInBed"),
            new QuestionPage("Find Sheep after the mud!", "after", View(Place.Farm, 1, 0, 60,
                Spot("in it", 0, -60, 560, 560, AsOne(Friend("🐑", 0, Pose.Cheer, 1.2f, -290), Pic("splash of mud", 0, -230, 600))),
                Spot("before", -580, -60, 560, 560, Friend("🐑", -580, Pose.Sit, 1.3f, -330)),
                Spot("after", 580, -60, 560, 560, Brown("🐑", 580, 1.3f), Brown("🐑", 580, 1.3f, Pose.Cheer))),
                "That's after the mud. Another bath, please!"),
            new QuestionPage("Find me before my breakfast!", "before", View(Place.Farm, Mood.Evening, 1.15f, 0, 60,
                Spot("at breakfast", 0, -60, 560, 680, AsOne(Friend("panda", 0, Pose.Eat, 1.2f, -330, "🥞").Round(.5f), Table(0, -330, 560, 170), Pic("🥞", -190, -70, 190))),
                Spot("before", -600, -60, 460, 680, thin, Friend("panda", -420, Pose.Eat, 1.2f, -330, "🥞").Round(.5f)),
                Spot("after", 600, -60, 520, 680, full)),
                "Before breakfast I'm hungry. Not for long!")
                .Then(Close(Place.Farm, Mood.Evening, Friend("panda", -300, Pose.Eat, 1.5f, -480, "🥞").Round(.5f), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥞", 420, -270 + i * 120, 330))))));
    }
}
