/*
 * Builds a quiz in two halves: eight scenes in which a friend tells what he can do, then eight
 * pages on which the child taps the thing that is asked for. V2 holds the told scenes and the
 * wording of the questions, and WithEyesClosed makes the pages with their things to tap. The two
 * are joined by name only, so a name must be spelled alike in both. V2 then fills a C3_L24_V2,
 * which runs the quiz by question number, so problems, scenes and pages must keep the same order.
 */
namespace Kestova.Camps;

// What the friends can do at the end of the camp: they do it, and it gets out of hand.
public sealed partial class C3_L24
{
    /// <summary>
    /// Name is the key that ties a thing to its page. Who speaks Told while Seen is shown, and
    /// Asked is the question on the page later. The names must differ from each other, because the
    /// lookup below takes the first match.
    /// </summary>
    public Node V2()
    {
        (string Name, string Who, string Told, string Asked, Node Seen)[] things =
        [
            ("bike", "jun", "I can ride a bike!", "You can ride it. What is it?", View(Place.Park, 1.4f, 200,
                Friend("jun", 130, Pose.RideABike, 1.2f, -390).FacingRight().Feels(Feeling.Proud),
                Friend("🐥", -330, Pose.Run, .7f, -390).FacingRight(),
                Friend("🐥", -560, Pose.Run, .6f, -380).FacingRight(),
                Friend("🐥", -760, Pose.Run, .5f, -370).FacingRight())),
            ("swim", "fox", "I can swim!", "Splash! Who can swim?", View(Place.River, 1.5f, 0, -60,
                Stretched("scenery/sea", 0, -330, 1960, 560),
                Friend("fox", 180, Pose.Swim, 1.45f, -260).Moves(-60, -260, .1f, 2.4f),
                Friend("🦆", 330, Pose.Sit, .55f, 130).Floating().Moves(90, 130, .1f, 2.4f))),
            ("book", "owl", "And I can read!", "You can read it. What is it?", View(Place.Park, Mood.Night, 1.6f, -300,
                Pic("soft light", 60, -60, 1300),
                Friend("owl", 60, Pose.Read, 1.35f, -330),
                Friend("🐁", -480, Pose.Sit, 1, -400).FacingRight(),
                Friend("🦔", 560, Pose.Sit, .9f, -400))),
            // It takes her along.
            ("kite", "pip", "My kite can fly.", "It can fly, and you hold it. What is it?", View(Place.Hills, 1.5f, 0, -260,
                AsOne(
                    Cord(Color.White, 8, new(-250, 70), new(-60, 130), new(250, 230)),
                    Pic("🪁", 330, 230, 520),
                    Friend("pip", -330, Pose.PointUp, 1, -330).FacingRight().Feels(Feeling.Surprised)).Moves(60, 30, .2f, 2))),
            ("drum", "bear", "I can play the drum. Boom!", "Boom, boom! What is it?", View(Place.Park, Mood.Evening, 1.5f, 300,
                Friend("bear", 0, Pose.Drum, 1.3f, -400),
                Friend("🐁", -520, Pose.Jump, 1, -390).Bobs(0, 130, .2f).Bobs(0, 130, 1),
                Friend("owl", 620, Pose.Ears, .95f, -340).Feels(Feeling.Scared))),
            ("tree", "panda", "I can climb a tree.", "It's tall and green. You can climb it.", View(Place.Park, 1.4f, -200,
                Near("oak", 60, 60, 1200),
                // He looks out between its leaves.
                Friend("panda", 60, Pose.Cheer, .85f, -180).Moves(60, -60, .2f, 1.2f),
                Near("crown", 60, -70, 560),
                Friend("🐿️", 620, Pose.Cheer, .9f, -390))),
            ("ball", "rabbit", "I can kick a ball.", "You can kick it. What is it?", View(Place.Park, Mood.Evening, 1.5f, 100,
                Pic("🥅", -430, -60, 800).Floating(),
                Friend("panda", -430, Pose.Fall, .9f, -330).AtIt().Feels(Feeling.Surprised),
                Pic("⚽", 300, -300, 200).Moves(-330, -60, .5f, .5f).Turns(400, .5f, .5f),
                Friend("rabbit", 530, Pose.Kick, 1.15f, -400))),
            ("ice cream", "fox", "And we can all lick ice cream!", "It's cold, and you lick it. Yum!", View(Place.Park, Mood.Evening, 1.7f, 0, 40,
                Friend("owl", -160, Pose.Hold, 1, -200, "🍦").Feels(Feeling.Yummy),
                Friend("rabbit", 280, Pose.Hold, 1, -230, "🍦").Feels(Feeling.Yummy),
                Friend("fox", -520, Pose.Hold, 1.25f, -430, "🍦").Feels(Feeling.Yummy).WithMoustache(),
                Friend("bear", 620, Pose.Hold, 1.25f, -430, "🍦").Feels(Feeling.Yummy).WithMoustache("#FFC3D9"))),
        ];
        var asked = WithEyesClosed();
        // Done before anything is read from the pages: the questions, the cards and the panel
        // below all come from this same array, so question and page stay paired.
        Deal(asked);
        // Its constructor sets intersectionNo to 8, the number of things above. Whoever adds or
        // removes a thing must change that number too.
        var part = new C3_L24_V2();
        // Told lines come first, then one question for each page in the order of the pages, not of
        // the things. A page whose answer is no Name above makes First throw.
        part.problems =
        [
            .. things.Select(t =>
            {
                var line = Ask(t.Told);
                // Replaces the line's sound, so that the friend in the scene says it in his own
                // voice.
                line._questionAudio = Spoken(t.Told, t.Who);
                return line;
            }),
            .. asked.Select(page => Ask(things.First(t => t.Name == page.Answer).Asked, page.Answer)),
        ];
        // ShowQuestion shows the child with the number of the question, so scene i must be child i
        // and nothing else may stand among them. The first one isn't put off with Later, since the
        // quiz opens with it.
        part.introObj = new Node("told") { With = { things.Select((t, i) => i == 0 ? t.Seen : Later(t.Seen)) } }.Fill();
        part.cardTransList = [.. asked.SelectMany(page => page.Spots)];
        // Card i belongs to node i of cardTransList and takes its name, which is what gets
        // compared with the answer. The same name may come up on several pages.
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // ShowQuestion only picks among the told scenes; the pages are turned by
        // TurnsWithQuestions. With First at 8, question 8 goes with page 0 and question 15 with
        // page 7.
        part.quizObj = Later(new Node("asked") { With = { new TurnsWithQuestions { First = things.Length }, asked.Select(page => Later(page.Page)) } }.Fill());
        return On(Place.Park, Scene(part, part.introObj, part.quizObj));
    }

    /// <summary>Something in the grass, and what happens with it.</summary>
    static Node InTheGrass(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> does)
    {
        // A function and not a variable, because the picture may be needed twice, each time as a
        // node of its own. The height keeps things of all sizes on the ground: size 400 has its
        // middle at -232, and its area, 328 high, ends at -396, close to the -400 where most
        // friends stand.
        Node There() => Pic(picture, x, -400 + size * .42f, size);
        // Only the answer of a page brings something in does; the others show their own picture
        // again, so they don't vanish.
        return Playing(name, x, -400 + size * .42f, size * .85f, size * .82f, There(), does.Any() ? does : [There()]);
    }

    // Fox still has the scarf before his eyes, and takes each thing for something else.
    static QuestionPage[] WithEyesClosed()
    {
        // Where Fox waits, left of the things. What flies to him aims at left + 20, which is -670,
        // and Owl and Mouse take this place when he has gone to the book or the drum. It must be a
        // const, as the static Fox below uses it, even as a default value.
        const float left = -690;
        static Node Fox(Pose pose, float x = left, float y = -400) => BlindFox(x, pose, .98f, y).FacingRight();
        // Each of these is used twice, on its page and as the "of" of an Instead, and both must be
        // the same node: the answer brings another fox, and this one has to give way to it. The
        // page for "swim" needs none, as its fox is himself the answer.
        Node kicked = Fox(Pose.Stand), holds = Fox(Pose.Cheer), waits = Fox(Pose.Beckon), licks = Fox(Pose.Beg), reads = Fox(Pose.Shrug), drums = Fox(Pose.Ears), climbs = Fox(Pose.Shoulders);
        // Each page has three things to tap, and just one bears the name of its answer. Rabbit and
        // Jun on the "swim" page are only wrong choices, so they need no entry in V2.
        return
        [
            new("", "ball", View(Place.Park, 1.4f, 200,
                kicked,
                InTheGrass("drum", "🥁", -230, 400),
                InTheGrass("ball", "⚽", 200, 420, new Instead { of = kicked }, Fox(Pose.Mouth), Friend("rabbit", 330, Pose.Kick, 1.15f, -400),
                    Pic("⚽", 200, -230, 380).Grows(.55f, .1f, .5f).Moves(left + 20, 210, .1f, .5f).Turns(400, .1f, .6f).Moves(left + 20, 280, .6f, .2f)),
                InTheGrass("ice cream", "🍦", 760, 440))),
            new("", "kite", View(Place.Park, 1.5f, -200,
                holds,
                InTheGrass("book", "📖", -220, 400),
                InTheGrass("bike", "🚲", 250, 460),
                InTheGrass("kite", "🪁", 730, 520, new Instead { of = holds }, AsOne(
                    Cord(Color.White, 8, new(-420, 110), new(-60, 130), new(330, 200)), Pic("🪁", 400, 220, 460), BlindFox(-560, Pose.PointUp, 1, -260).FacingRight()).Moves(60, 40, .1f, 1.6f)))),
            new("", "bike", View(Place.Park, Mood.Day, 1.4f,
                waits,
                InTheGrass("bike", "🚲", -60, 660, new Instead { of = waits }, Friend("jun", -60, Pose.RideABike, 1.15f, -400).FacingRight().Moves(130, -400, .2f, 1.4f), Fox(Pose.Jump, y: -330)),
                InTheGrass("ball", "⚽", 490, 330),
                InTheGrass("kite", "🪁", 800, 360))),
            new("", "ice cream", View(Place.Park, 1.6f, 200,
                licks,
                InTheGrass("ball", "⚽", -260, 380),
                InTheGrass("ice cream", "🍦", 220, 620, new Instead { of = licks },
                    Pic("🍦", 220, -140, 620).Floating().Moves(left + 20, 265, .1f, .6f).Grows(.42f, .1f, .6f).Turns(180, .1f, .6f), Fox(Pose.Mouth), Friend("🐁", 220, Pose.Laugh, 1, -390)),
                InTheGrass("drum", "🥁", 750, 400))),
            new("", "book", View(Place.Park, Mood.Evening, 1.5f, -200,
                reads,
                InTheGrass("kite", "🪁", -240, 420),
                InTheGrass("book", "📖", 230, 560, new Instead { of = reads }, BlindFox(230, Pose.Read, 1.2f, -400), Friend("owl", left, Pose.Laugh, 1.1f, -400)),
                InTheGrass("ice cream", "🍦", 760, 420))),
            new("", "drum", View(Place.Park, Mood.Evening, 1.4f, 200,
                drums,
                InTheGrass("bike", "🚲", -200, 420),
                InTheGrass("book", "📖", 250, 400),
                InTheGrass("drum", "🥁", 720, 520, new Instead { of = drums }, BlindFox(690, Pose.Drum, 1.2f, -400), Friend("🐁", left, Pose.Jump, 1.1f, -390).Bobs(0, 130, .2f).Bobs(0, 130, 1)))),
            new("", "swim", View(Place.Park, Mood.Evening, 1.5f, -260, 60,
                Near("pond", 290, -290, 800),
                Playing("swim", 230, -190, 420, 360, Friend("fox", 230, Pose.Swim, .8f, -300),
                    Friend("fox", 230, Pose.Swim, .8f, -300).Moves(120, -300, .1f, 1.6f),
                    Friend("🦆", 300, Pose.Cheer, .5f, -80).Floating().Moves(190, -80, .1f, 1.6f), Pic("💦", 620, -60, 300).Comes(.2f).Sounds("fx:splash", .2f)),
                Playing("rabbit", -700, -210, 320, 400, Friend("rabbit", -700, Pose.Read, .8f, -400), Friend("rabbit", -700, Pose.Read, .8f, -400)),
                Playing("jun", -380, -210, 300, 400, Friend("jun", -380, Pose.Jump, .8f, -400), Friend("jun", -380, Pose.Jump, .8f, -400)))),
            new("", "tree", View(Place.Park, Mood.Evening, 1.4f, 260,
                climbs,
                InTheGrass("drum", "🥁", -260, 380),
                Playing("tree", 260, -130, 440, 520, Near("oak", 260, -70, 700), new Instead { of = climbs }, Near("oak", 260, 50, 960), BlindFox(265, Pose.Cheer, .8f, -150).Moves(265, -60, .1f, .8f), Near("crown", 265, -60, 520)),
                InTheGrass("ice cream", "🍦", 800, 380))),
        ];
    }
}
