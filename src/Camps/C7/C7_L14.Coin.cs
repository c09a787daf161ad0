/*
 * Builds three activities for a New Year story: V4 and V8 are quizzes of question pages, and V6 is
 * a conversation told in pictures. In the quizzes a plain word such as "lantern" drives
 * everything: Asked takes three words, works out a slot for each, and has Look turn each one into
 * a drawing, which for the larger subjects comes from Long or Burst. The same word also names the
 * spot and is compared as the answer, so its spelling must agree wherever it is used. Each
 * question page carries the picture that follows it. The helpers are static and keep no state, so
 * a picture depends only on the arguments passed in.
 */
using static Kestova.Camps.Alive;
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lucky coin of New Year's Eve turns up everywhere, and always rolls to Pip.
public sealed partial class C7_L14
{
    /// <summary>
    /// Rolls draws the coin from this constant, and so do the last question and the closing picture
    /// of V8, so it stays the same coin wherever it turns up.
    /// </summary>
    const string Coin = "🪙";

    /// <summary>
    /// One link of the dragon's body. Long strings many of these into a wavy line, and V8 sets six
    /// large ones behind a close-up of the head.
    /// </summary>
    static Node Ring(float x, float y, float size) => Pic("scenery/red ring of a cloth dragon", x, y, size).Floating();

    /// <summary>The red dragon winds over the heads of those who carry it on poles, each with two feet.</summary>
    static Node Long(float x, float y = Ground, float size = 1, int dancers = 5, string last = "fox")
    {
        // The distance between neighbouring dancers at size 1. The rings are spaced at a third of
        // it, so body and dancers stretch together when this changes.
        const float step = 190;
        // Makes one pole and the friend under it, as one piece. Dancer 0 is at the head end. The
        // friend at the tail is the one named by last, and the others come from the five names in
        // turn, starting again after the fifth. With the default of five dancers that gives panda,
        // rabbit, 👦🏽, owl and fox, so the mouse only joins from six dancers up. Even places cheer
        // and odd ones dance, so that neighbours differ.
        Node Dancer(int i)
        {
            // The gap grows with size: at x -560 and size 1.25 it is 237.5, which puts five
            // dancers at -560, -322.5, -85, 152.5 and 390.
            var at = x + i * step * size;
            return AsOne(
                Box(at, y + 330 * size, 16 * size, 330 * size, 6, "#E0A24E", "#A86B2C"),
                Friend(i == dancers - 1 ? last : new[] { "panda", "rabbit", "👦🏽", "owl", "mouse" }[i % 5], at, i % 2 == 0 ? Pose.Cheer : Pose.Dance, .54f * size, y).Meant());
        }
        // The list goes from dancers to rings to head, and the rings are reversed to run from tail
        // to head, so keep that order when adding pieces. Five dancers get 4 * 3 + 1 = 13 rings,
        // three to a gap and one more that trails behind the last dancer. The sine lifts and
        // lowers them by up to 36 around a height of 490, one wave in nearly eight rings. There
        // must be at least one dancer, because with none the count is -2 and Enumerable.Range
        // throws.
        return AsOne(
        [
            .. Enumerable.Range(0, dancers).Select(Dancer),
            .. Enumerable.Range(1, (dancers - 1) * 3 + 1).Reverse().Select(i => Ring(x + i * step / 3 * size, y + (490 + 36 * MathF.Sin(i * .8f)) * size, 260 * size)),
            Pic(Head, x - 70 * size, y + 520 * size, 430 * size).Floating(),
        ]);
    }

    // It lights up the sky.
    static Node Burst(float x, float y, float size, string what = Fireworks) => Pic(what, x, y, size).Floating().Shining();

    /// <summary>
    /// Draws the thing a word stands for, around x 0, so that the caller can move it into place
    /// with At. "red envelope" has no case of its own: it lands in the last one, as does any word
    /// not listed, so a new word needs its own case or it will show an envelope. The dragon starts
    /// at -133 because its head sticks out in front and its tail behind: with three dancers the
    /// head is at about -197 and the last ring at about 275.
    /// </summary>
    static Node Look(string what) => what switch
    {
        "fireworks" => AsOne(Burst(0, 270, 480)),
        "moon" => AsOne(Pic("🌕", 0, 250, 380).Floating()),
        "dragon dance" => Long(-133, -360, .92f, 3),
        "family" => AsOne(Friend("dad", -140, Pose.Stand, .95f), Friend("mum", 160, Pose.Stand, .92f)),
        "dumplings" => AsOne(Pic("plain-bowl", 0, -170, 480), Pic(Dumplings, 0, 0, 220).Floating(), Pic(Dumplings, -92, -76, 220).Floating(), Pic(Dumplings, 92, -76, 220).Floating(), Pic(Dumplings, 0, -106, 220).Floating()),
        "lantern" => AsOne(Box(0, 620, 10, 1000, 4, "#8A5A3C"), Pic(Lantern, 0, 0, 560).Floating()),
        "firecracker" => Pic(Firecracker, 0, -90, 480),
        "drum" => Pic("🥁", 0, -120, 480),
        "fish" => Pic(Fish, 0, -130, 500),
        "tangerine" => Pic(Tangerine, 0, -130, 400),
        _ => Pic(Envelope, 0, -120, 420),
    };

    /// <summary>Somebody needs one of three things. They hang, stand or lie on the red table of the feast beside him, or are up in the sky.</summary>
    static QuestionPage Asked(Backdrop place, float zoom, Node who, string line, string answer, string reply, string[] three, Node then)
    {
        // One big or far-off thing among the three is enough to take the cloth away for all of
        // them. A null then stands in its place in the list below, and the small things move down
        // from -30 to -70, or to -108 beside a dragon.
        var onTable = !three.Any(what => what is "family" or "dragon dance" or "moon" or "fireworks");
        // A dragon is as long as two and a half of the others.
        var (wide, size, y, middle) = three.Contains("dragon dance") ? (290f, .68f, -108f, 250) : (430, .8f, onTable ? -30 : -70, 290);
        // The slot a word takes in the row. Three plain slots make 3 * 430 = 1290, and a dragon
        // with two narrow ones makes 290 + 760 + 290 = 1340, so the row stays about as long either
        // way.
        float Width(string what) => what == "dragon dance" ? 760 : wide;
        // Left edge of the row, whose middle lies on the side away from the one who asks. For who
        // at -680 and three plain things it is 290 - 645 = -355; for who at 700 it is -290 - 645 =
        // -935. An x of exactly 0 counts as the right-hand side.
        var left = (who.Position.X < 0 ? middle : -middle) - three.Sum(Width) / 2;
        // The answer must be one of the three words, letter for letter, since those words name the
        // spots. The picture in then is attached to the page as what comes after the reply.
        return new QuestionPage(line, answer, View(place, zoom, 0, 40,
            [who, onTable ? Cloth() : null, .. three.Select((what, i) =>
            {
                // The middle of this slot: all the widths before it, plus half its own. For drum,
                // dragon dance and lantern with left at -420, the middles are -275, 250 and 775.
                var x = left + three.Take(i).Sum(Width) + Width(what) / 2;
                // The dragon and the things in the sky keep the size Look gives them, while the
                // rest are shrunk to fit and set at y. Plain spots are 20 narrower than their
                // slot, which leaves a gap between neighbours. The sky spots are a fixed 410, made
                // for slots of 430, so don't put one in the same three as a dragon, where the
                // slots beside it are only 290.
                return what switch
                {
                    "dragon dance" => Spot(what, x, 0, 740, 700, Look(what).At(x, 0), []),
                    "fireworks" or "moon" => Spot(what, x, 260, 410, 440, Look(what).At(x, 0), []),
                    _ => Spot(what, x, -60, wide - 20, 520, AsOne(Look(what)).Sized(size).At(x, y), []),
                };
            })]), reply).Then(then);
    }

    /// <summary>The coin is somewhere in each picture, and rolls on.</summary>
    static Node Rolls(float x, float y, float toX, float toY, float size = 170) => Pic(Coin, x, y, size).Floating().Moves(toX, toY, .2f, 1).Turns(-360, .2f, 1);

    // Panda buys what is needed for the feast.
    public Node V4() => AskOnPages(Place.Park, "panda",
        Asked(new(Place.Market, Mood.Evening), 1.54f, Friend("mouse", -680, Pose.Ask, 1.5f, -560), "It's small, round and orange, and you can peel it.", "tangerine", "A tangerine has little boats inside.", ["red envelope", "tangerine", "firecracker"],
            Close(Place.River, Mood.Evening,
                Friend("mouse", -400, Pose.Cheer, 1.25f, -200).Floating(), Friend("pip", 400, Pose.Wave, 1.2f, -200).Floating().Meant(),
                AsOne(new[] { -400f, 400 }.Select(x => Cut("M -370 -90 Q 0 80 370 -90 Q 320 200 0 205 Q -320 200 -370 -90 Z", 12, "#FFB347", "#F08A2C").At(x, -190))).Bobs(0, 20, .3f),
                Flat("wave", 0, -450, 1960, 380, "#58BFFF", 0))),
        Asked(new(Place.LivingRoom, snowy), 1.3f, Friend("jun", 680, Pose.Clap, 1.4f, -600), "It's red, and Grandpa puts money in it.", "red envelope", "A red envelope! Mouse sleeps in hers.", ["tangerine", "dumplings", "red envelope"],
            View(new(Place.Bedroom, Mood.Night), 1.5f, -200, 60, Friend("mouse", -60, Pose.Stand, 1.45f, -190).Feels(Feeling.Asleep).Floating().Meant(), Pic(Envelope, -60, -170, 640), Pic("💤", 330, 290, 260).Floating().Bobs(0, 40, .2f))),
        Asked(new(Place.Street, Mood.Evening), 1.54f, Friend("bear", -690, Pose.Think, 1.15f, -400), "It has a beard, but it wears trainers.", "dragon dance", "A dragon dance! Five friends are one dragon.", ["drum", "dragon dance", "lantern"],
            Close(Place.Street, Mood.Evening, Long(-560, -400, 1.25f).Bobs(-40, 40, .1f).Bobs(-40, 40, .8f))),
        Asked(new(Place.Hills, Mood.Night), 1.42f, Friend("pip", 700, Pose.PointUp, 1.25f, -400), "Whoosh! It flies up. What is red, green and gold up there?", "fireworks", "Fireworks! Like flowers in the sky.", ["moon", "lantern", "fireworks"],
            Close(Place.Hills, Mood.Night, Burst(-420, 230, 560).Comes(.1f), Burst(110, 310, 400).Comes(.4f), Friend("pip", 600, Pose.Water, 1.5f, -430))),
        Asked(new(Place.Garden, Mood.Night), 1.42f, Friend("fox", -690, Pose.Ears, 1.4f, -600), "Hands over your ears! What goes bang?", "firecracker", "A firecracker is small, red and very rude.", ["lantern", "fish", "firecracker"],
            Close(Place.Garden, Mood.Night, Pic(Firecracker, -330, 10, 860).Wobbles(6, .2f).Wobbles(6, 1), Face(-370, -10, 480), Friend("fox", 520, Pose.Ears, 1.55f, -440).Feels(Feeling.Surprised))));

    // Fireworks are seen from his bed, and it gets later and later.
    public Node V6()
    {
        // The night room shared by the whole conversation, with two bursts going off in the window
        // one after the other. The number in window is used twice, as the window's x and, negated,
        // in the view, so the two shift together. Choose it to leave room for the figures and the
        // clock. The room's usual furnishing is taken out, so what a picture needs has to be
        // passed in with.
        static Node Bedroom(float window, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), 1.5f, -window, 40,
            [Window(window, 190, 760, 560, Burst(-130, 100, 330).Comes(.3f), Burst(180, 130, 260).Comes(1)), .. with]).Bare(Furnishing.All | Furnishing.Window);
        // Jun out of bed, in pyjamas and at the same height as Grandma, so that they share one
        // floor. When he lies in bed the pictures call Friend directly, at -420.
        static Node Jun(float x, Pose pose, float size = 1.45f, string? holds = null) => Friend("jun", x, pose, size, -440, holds).Wears(Clothes.Pyjamas);
        // Grandma out of bed. Only place, pose and size vary, and her sleeping pictures also go
        // through Friend at -420.
        static Node Grandma(float x, Pose pose, float size = 1.45f) => Friend("grandma", x, pose, size, -440);
        // The first picture has no words; after it come speaker, line and picture together, and
        // the speaker may carry a mood, as in "jun tired". The clocks must agree with the talk:
        // 8:55 is the "five to nine" Grandma reads out, and 12:00 is what makes the last greeting
        // true. The last picture repeats the first, with the same bed and the same place for Jun,
        // but now he hushes and the clock is there.
        return TalkInPictures(
            Bedroom(430, Friend("grandma", 60, Pose.SleepInBed, 1.45f, -420), Jun(-660, Pose.Read, 1.2f)),
            ("jun", "Grandma, can I open it now?", Bedroom(100, Jun(-430, Pose.Hold, holds: Envelope), Grandma(520, Pose.Stand))),
            ("grandma", "Tomorrow, my dear.", Bedroom(-430, Grandma(330, Pose.Refuse, 1.65f))),
            ("jun", "Is it tomorrow now?", Bedroom(-480, Jun(130, Pose.PointUp, 1.6f), Clock(8, 55, 660, 200, 480))),
            ("grandma laughs", "No. It's five to nine.", Bedroom(900, Clock(8, 55, -380, 90, 800), Grandma(440, Pose.Laugh, 1.6f))),
            ("jun tired", "I can't sleep. Please tell me a story.", Bedroom(420, Friend("jun", -60, Pose.SleepInBed, 1.75f, -420).Feels(Feeling.Surprised), Pic(Envelope, 800, -290, 260))),
            ("grandma", "A long, long time ago …", Bedroom(430, Grandma(-560, Pose.Read), Friend("jun", 330, Pose.SleepInBed, 1.35f, -420).Feels(Feeling.Happy))),
            ("jun surprised", "Grandma? Grandma!", Bedroom(-430, Grandma(430, Pose.Read, 1.55f).Feels(Feeling.Asleep), Pic("💤", 790, 330, 230).Floating(), Jun(-400, Pose.Shrug))),
            ("jun", "Happy New Year, Grandma.", Bedroom(430, Friend("grandma", 60, Pose.SleepInBed, 1.45f, -420), Jun(-660, Pose.Hush, 1.2f), Clock(12, 0, -330, 370, 290))));
    }

    /// <summary>
    /// Ten questions in the same form as V4, but here the coin is in each picture that follows. In
    /// nine of them Rolls carries it along, and in the tenth it hangs in the sky where the moon
    /// would be. The quiz is then wrapped with a counter and the closing picture, and Pip has the
    /// last word.
    /// </summary>
    public Node V8()
    {
        // Many replies speak of where the coin or another thing is, so picture and words must
        // change together. In the street the coin rolls to -42, 112, a point chosen to fit the
        // nose of the head drawn at 260, -30 with size 1150, so moving the head means moving that
        // end too. Bear's "four ears" are his own two and the two dumplings laid on his face,
        // turned 30 degrees opposite ways.
        var quiz = AskOnPages(Place.LivingRoom, "pip",
            Asked(new(Place.Kitchen, snowy), 1.54f, Friend("pip", -680, Pose.Clap, 1.45f, -580), "Pip finds a coin in one of them.", "dumplings", "Clink! Fox, catch the coin!", ["lantern", "dumplings", "firecracker"],
                Feast(Place.Kitchen, Friend("pip", -600, Pose.Cheer, 1.45f, -580), Friend("fox", 640, Pose.Head, 1.45f, -600), Cloth(), Pic(Dumplings, 0, -50, 760).Floating(), Rolls(0, 0, 200, 360, 260))),
            Asked(new(Place.LivingRoom, Mood.Night | Mood.Snow), 1.3f, Friend("jun", 710, Pose.Clap, 1.4f, -600), "Grandpa gives you this, and you bow.", "red envelope", "The coin is in here! No, it rolls on.", ["red envelope", "tangerine", "lantern"],
                Feast(Place.LivingRoom, Friend("grandpa", -480, Pose.Hold, 1.5f, -450, Envelope), Friend("fox", 400, Pose.Bow, 1.5f, -450), Rolls(-480, 60, 30, -300))),
            Asked(new(Place.Hills, Mood.Night), 1.54f, Friend("fox", -690, Pose.PointUp, 1.25f, -400), "The sky blooms like a garden.", "fireworks", "Which one is the coin? They all shine!", ["tangerine", "fireworks", "red envelope"],
                Close(Place.Mountains, Mood.Night, Burst(-580, 195, 450).Comes(.1f), Burst(580, 195, 450).Comes(.4f), Rolls(0, -100, 0, 390, 210), Friend("fox", 0, Pose.PointUp, 1.05f, -430))),
            Asked(new(Place.Street, Mood.Night | Mood.Snow), 1.54f, Friend("grandma", 740, Pose.Listen, 1.15f, -400), "Ding-dong! Who is coming home tonight?", "family", "All of them, and the cat!", ["family", "lantern", "drum"],
                Feast(Place.LivingRoom, Friend("dad", -640, Pose.Cheer, 1.35f, -430), Friend("mum", -150, Pose.Cheer, 1.3f, -430), Friend(Cousin, 260, Pose.Jump, .95f, -430), Friend("🐈", 650, Pose.Sit, 1.5f, -430), Rolls(260, -300, 520, -300))),
            Asked(new(Place.Garden, Mood.Night), 1.42f, Friend("fox", -690, Pose.Think, 1.4f, -600), "It's dark. What shows Fox the way?", "lantern", "It shows the way to the dumplings.", ["fish", "drum", "lantern"],
                Close(Place.Garden, Mood.Night, Pic("soft light", -130, 100, 1300).Floating(), Hung(-60, 200, 520),
                    Friend("fox", -640, Pose.Walk, 1.5f, -430).FacingRight().Walks(-480, .1f).Feels(Feeling.Hungry), Table(540, -420, 660, 230, "#E5484D"),
                    Look("dumplings").Sized(.88f).At(540, 90), Rolls(130, -350, 230, -300))),
            Asked(new(Place.Street, Mood.Evening), 1.54f, Friend("bear", 690, Pose.Drum, 1.1f, -380), "The drum plays, and lots of feet jump.", "dragon dance", "Don't sneeze, dragon! The coin is on your nose.", ["tangerine", "lantern", "dragon dance"],
                Close(Place.Street, Mood.Night, AsOne(Enumerable.Range(0, 6).Select(i => Ring(1000 - i * 80, 120 + i % 2 * 40, 620))), Pic(Head, 260, -30, 1150).Floating().Wobbles(4, .3f), Friend("pip", -620, Pose.Hush, 1.3f, -430), Rolls(-330, 430, -42, 112, 240))),
            Asked(new(Place.Market, Mood.Evening), 1.3f, Friend("mouse", -680, Pose.Clap, 1.5f, -560), "Take off its orange coat and eat it.", "tangerine", "Brr! Give it its coat back!", ["dumplings", "tangerine", "fish"],
                Close(Place.Market, Mood.Evening, AsOne([Oval(-330, -20, 680, 620, "#FFD08A", "#F5A94A"), .. new[] { -300, -150, 150, 300 }.Select(x => Stroke($"M 0 -290 Q {x * 1.5f} 0 0 290", 9, "#FFE7BC", "#FFE7BC").At(-330, -20)), Face(-330, 70, 600)]).Trembles(.2f), Pic(Dyed("🧥", "#FF9A2E"), 430, 0, 760).Floating(), Rolls(0, -360, 90, -300))),
            Asked(new(Place.Park, Mood.Night), 1.42f, Friend("owl", 690, Pose.Ears, 1.4f, -580), "It sleeps in red paper, and then it goes bang!", "firecracker", "Shh! Let it sleep.", ["firecracker", "tangerine", "fish"],
                View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 60, Pic("scenery/wooden bed", -230, -170, 1150).Floating(), Pic(Firecracker, -400, -60, 460).Floating().Turned(125),
                    Duvet(-20, -150, 600, 280, Color.Blue, Side.Left), Pic("💤", -300, 330, 250).Floating().Bobs(0, 40, .2f), Friend("bear", 630, Pose.Hush, 1.4f, -430),
                    Rolls(300, -380, 360, -300)).Bare(Furnishing.Bed)),
            Asked(new(Place.Kitchen, snowy), 1.42f, Friend("grandma", -690, Pose.Explain, 1.4f, -600), "Fold them like small ears and boil them.", "dumplings", "Now Bear has got four ears.", ["tangerine", "red envelope", "dumplings"],
                Feast(Place.Kitchen, Friend("bear", 0, Pose.Explain, 1.6f, -640).OnFace(AsOne(Pic(Dumplings, 8, 200, 130).Turned(30), Pic(Dumplings, 126, 200, 130).Turned(-30)), 0, 0), Cloth(), Rolls(-500, -230, 560, -220))),
            Asked(new(Place.SchoolYard, Mood.Night), 1.54f, Friend("mei", 700, Pose.Cheer, 1.2f, -400), "It's long and red, and it jumps to the moon.", "dragon dance", "Higher! That isn't the moon. It's the coin!", ["red envelope", "dragon dance", "tangerine"],
                Close(Place.Hills, Mood.Night, Pic("soft light", -560, 290, 900).Floating(), Pic(Coin, -640, 290, 400).Floating(), Long(-200, -400, 1, 4).Moves(-60, 60, .2f, .5f).Bobs(0, 50, 1, .4f), Friend("bear", 720, Pose.Drum, 1.05f, -400))));
        // At last it shines for everybody.
        return WithCounter(quiz, Close(Place.Hills, Mood.Night, Pic("soft light", 0, 220, 1700).Floating(), Pic(Coin, 0, 220, 600).Floating().Turns(360, .3f, 1.5f), Burst(-450, 225, 380), Burst(450, 225, 380),
                Friend("pip", -210, Pose.Cheer, .9f, -420), Friend("fox", 230, Pose.Cheer, .9f, -420), Friend("grandma", -640, Pose.Clap, .95f, -420), Friend("jun", 650, Pose.Cheer, .95f, -420)))
            .Ends("pip", "That's luck for all of us. Happy New Year!");
    }
}
