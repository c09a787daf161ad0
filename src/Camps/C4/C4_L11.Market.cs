/*
 * Builds a wall of photos, a conversation in a shop and a quiz of ten pages, all about fruit. Each
 * public method returns a finished tree of nodes and needs no call to another one first; all three
 * share only the height Foot. The conversation draws its pictures through small helpers that fix
 * the shop and the ground. In the quiz, nine pages go through Asked, which lays three fruits on a
 * table beside the friend who waits and hangs the happy ending on the right one. The tenth page is
 * put together by hand, because its answers are friends and not fruits.
 */
namespace Kestova.Camps;

// Everybody gets the fruit that suits them.
public sealed partial class C4_L11
{
    /// <summary>
    /// The height at which friends stand on the ground in all three scenes. Some second pictures of
    /// the photo wall write -430 themselves, so a new height has to be set there too.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Each photo is a first view, a sentence and a second view that shows what happens next. Both
    /// views of a photo have the same zoom and shift, so only the place, the light and the pieces
    /// change between them. The words and the photos are not in the same order: cherry is the last
    /// word but the first photo, so they can't be paired by position. Moves takes a goal and not a
    /// distance: the coconut starts at height 620, comes down to 300 on Bear's head at .2, and at
    /// .6 rolls off to 480, -260.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.Market, Words.Asking(
        ("strawberry", "It has so many dots. Who can count them?"),
        ("pineapple", "Ouch! It's sharp outside and sweet inside."),
        ("kiwi", "It has a brown coat, as soft as a mouse."),
        ("watermelon", "It's as big as Bear!"),
        ("coconut", "It's as hard as a stone. Bear wants to drink it!"),
        ("cherry", "I can hang two of them on my ear!")),
        (View(new(Place.Garden), 1.5f, 0, 40, Pic("🍒", 260, -40, 820).Floating(), Friend("mouse", -480, Pose.Dance, 1.4f, Foot, wears: "🍒")),
            "Stop, bird! Those are Mouse's cherries!", View(new(Place.Garden), 1.5f, 0, 40,
                Friend("mouse", -460, Pose.PointUp, 1.3f, -430).FacingRight().Feels(Feeling.Surprised), AsOne(Friend("🐦", 0, Pose.Fly, .9f, 30), Pic("🍒", 0, -110, 420).Floating()).At(60, -60).Moves(340, 0, .3f, 1.5f))),
        (View(new(Place.Meadow), 1.4f, 200, 40, Pic("dotted strawberry", 230, -50, 860).Floating(), Friend("owl", -520, Pose.Eat, 1.1f, Foot, "dotted strawberry").Feels(Feeling.Yummy)),
            "A hundred and one, a hundred and two … Owl is asleep.", View(new(Place.Meadow, Mood.Night), 1.4f, 200, 40,
                Pic("dotted strawberry", 230, -50, 860).Floating(), Friend("owl", -480, Pose.SitOnTheGround, 1.3f, -430).Feels(Feeling.Asleep), Pic("💤", -300, 330, 230).Floating().Comes(.4f))),
        (View(new(Place.Island), 1.3f, -200, 40, Pic(Pineapple, 200, 10, 980).Floating(), Friend("fox", -500, Pose.Clap, 1.1f, Foot, wears: "pineapple hat")),
            "Ouch! Bear, that isn't a chair!", View(new(Place.Island), 1.3f, -200, 40,
                Pic(Pineapple, 180, -60, 680).Floating(), Pic("💥", -90, -60, 300).Floating().Comes(.4f),
                Friend("bear", -420, Pose.Jump, 1.05f, Foot).Feels(Feeling.Cries), Friend("fox", 690, Pose.Mouth, 1, Foot).Feels(Feeling.Surprised))),
        (View(new(Place.Kitchen), 1.6f, 0, 40, Pic("whole kiwi", -380, -120, 600).Floating(), Pic("🥝", 370, -120, 700).Floating(), Friend("mouse", -380, Pose.Wave, .8f, 120).Floating().Meant()),
            "Good night, Mouse! The kiwi is soft and brown.", View(new(Place.Kitchen, Mood.Night), 1.6f, 0, 40,
                Pic("whole kiwi", 0, -200, 760).Floating(), Friend("mouse", 0, Pose.Sleep, 1.2f, 60).Floating().Meant(), Pic("💤", 400, 330, 230).Floating().Comes(.4f))),
        (View(new(Place.Beach), 1.4f, 200, 40, Pic("🍉", 200, -60, 1000).Floating(), Friend("bear", -560, Pose.Head, 1.1f, Foot).FacingRight().Feels(Feeling.Surprised)),
            "Ahoy! The watermelon is a boat!", View(new(Place.Sea), 1.4f, 200, 40,
                AsOne(Friend("bear", 0, Pose.Cheer, .9f, -115).Floating().Meant().Feels(Feeling.Laughs), Pic("🍉", 0, -155, 620).Floating().Turned(45)).Moves(-130, 0, .3f, 2), Flat("water", 0, -560, 1980, 420, "#4FB2F2", 0))),
        (View(new(Place.Beach, Mood.Evening), 1.4f, -200, 40, Pic(Coconut, 260, -90, 780).Floating(), Friend("rabbit", -440, Pose.Listen, 1.15f, Foot).FacingRight(), Pic("💧", -130, 260, 190).Floating().Comes(1)),
            "Bonk! Oh, poor Bear!", View(new(Place.Island, Mood.Evening), 1.4f, -200, 40,
                Friend("bear", 0, Pose.Head, 1.1f, -430).Feels(Feeling.Surprised),
                Pic(Coconut, 0, 620, 400).Floating().Moves(0, 300, .2f, .3f).Moves(480, -260, .6f, .7f).Turns(-300, .6f, .7f), Pic("💥", -230, 260, 260).Floating().Comes(.4f))));

    // Fox has a bag with him wherever he goes.
    public Node V5()
    {
        // Only zoom and sideways shift differ from picture to picture, so the talk stays in one
        // shop. The pieces may be given one by one or as one collection with a spread, as the
        // baskets and the eaten cherries are.
        static Node Shop(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Shop), zoom, x, 40, there);
        // Without holds the hands stay empty; the pineapple is given to him only where he sells
        // it.
        static Node Pig(float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend("🐷", x, pose, size, Foot, holds);
        // The hat has to be passed by name, for a picture in fourth place would land in Fox's
        // hand. He wears it in the opening picture and in the last one, where the joke is about
        // it.
        static Node Fox(float x, Pose pose, float size = 1.2f, Sprite? holds = null, Sprite? wears = null) => Friend("fox", x, pose, size, Foot, holds, wears);
        // The opening picture has no words; after it each entry is speaker with mood, sentence and
        // picture. The cherries run on a clock made from their number i. Of the nine that tumble
        // down, number 0 starts at .4 and lands at x -880, number 8 starts at 1.36 and lands at
        // 840. Of the six that Fox eats, each one flies for .4 and leaves just as it reaches his
        // mouth: number 5 starts at 1.45, arrives at 1.85 and leaves at 1.85. Change a start or a
        // length, and Leaves must change with it.
        return TalkInPictures(
            Shop(1.4f, 0, Fox(-360, Pose.Dance, wears: "pineapple hat"), Pig(380, Pose.Laugh)),
            ("fox hungry", "Good morning! Do you have cherries?", Shop(1.2f, 0, Fox(-480, Pose.Ask).Feels(Feeling.Hungry), Pig(480, Pose.Wave), Pic("shop counter", 480, -260, 640).Floating())),
            ("🐷 proud", "Yes, I do. How many do you want?", Shop(1.7f, -300,
                [Pig(-420, Pose.Count, 1.5f), Scenic.Plank(360, -10, 1060, 34), Scenic.Plank(360, -340, 1060, 34),
                    .. InRows(6, 3, 330, 330, 360, 30).Select((at, i) => AsOne(Pic("🧺", at.X, at.Y - 60, 300).Floating(), Pic("🍒", at.X, at.Y + 50, 190).Floating().Wobbles(6, i * .1f)))])),
            ("fox happy", "A hundred, please!", Shop(1.5f, 300, Fox(-360, Pose.Cheer, 1.35f), Text("100", 460, 380, 60, 900, color: Color.Red, weight: 800).Comes(.4f))),
            ("🐷 effort", "A hundred! Where is your bag?", Shop(1.3f, 0, Pic("a hundred cherries", -180, -10, 900).Floating(), Pig(440, Pose.Push).AtIt(),
                AsOne(Enumerable.Range(0, 9).Select(i => Pic("one cherry", -60 + i * 20, 300, 150).Floating().Moves(-880 + i * 215, -380 + i % 2 * 40, .4f + i * .12f, .7f).Turns(300, .4f + i * .12f, .7f))))),
            ("fox yummy", "Here it is!", Shop(1.6f, -200,
            [
                Fox(-300, Pose.Stand, 1.4f).Round(1).Feels(Feeling.Yummy), Pig(620, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                .. Enumerable.Range(0, 6).Select(i => Pic("one cherry", 460 - i * 60, 420 - i % 3 * 130, 150).Floating().Moves(-260, 130, .2f + i * .25f, .4f).Leaves(.6f + i * .25f)),
            ])),
            ("🐷", "And how many pineapples?", Shop(1.4f, 200, Pig(380, Pose.Hold, 1.3f, Pineapple), Fox(-420, Pose.SitOnTheGround, 1.3f).Round(1).Feels(Feeling.Content))),
            ("fox worried", "Only one. Ouch, it's biting me back!", Shop(1.8f, 0, Fox(-240, Pose.Eat, 1.5f, Pineapple).Feels(Feeling.Cries), Pic("💥", 130, 190, 260).Floating().Comes(1.4f))),
            ("🐷 laughs", "Don't eat the hat, Fox!", Shop(1.3f, -200, Fox(-400, Pose.Mouth, 1.25f, wears: "pineapple hat").Feels(Feeling.Surprised), Pig(400, Pose.Laugh, 1.25f))));
    }

    // At the harbour everybody wishes for something, and Bear tastes.
    public Node V8()
    {
        // Shown and spoken from this one constant, so that text and voice can't differ.
        const string line = "My friends want fruit salad. Can you help me?";
        // Where a waiting friend stands, on the left or on the right. Both must stay constants: x
        // is a default argument of Wants, and a static local function can't use an ordinary local.
        const float x = -270, right = 640;
        // Turns an answer's name into its picture; a name without a case here goes to PictureOf.
        // The kiwi is shown whole, because its question asks for a brown ball, and the green
        // inside appears only once Rabbit eats it.
        static Sprite Look(string name) => name switch { "melon" => "🍈", "blueberries" => "🫐", "bowl" => "salad/0", "hat" => "🎩", "boot" => "🥾", "kiwi" => "whole kiwi", _ => PictureOf(name) };
        static Node Fruit(string name, float at) => Pic(Look(name), at, -82, name == "kiwi" ? 320 : 308).Floating();
        // Counts the pages made so far. Asked raises it, so the order in which the pages are
        // written decides the number each one gets.
        var turn = 0;
        // Makes one page from the question, the right name, two wrong names and the friend who
        // waits. What is in then belongs to the right fruit alone. The right name must not be
        // among the others too, or a second spot would count as right.
        QuestionPage Asked(string asked, string answer, string[] others, Backdrop place, float aside, Node waits, params IReadOnlyList<IPiece?> then)
        {
            // Among gets the number before it is raised, but the table's colour below reads it
            // afterwards: the first page passes 0 and is then coloured for 1, which gives #FFC2DA.
            string[] all = [.. Among(answer, turn++, others)];
            // Who wishes for something stands now on this side of the table, now on that.
            var table = waits.Position.X > 0 ? -120 : 480;
            // The side follows from where the friend was placed, so nobody has to pass it: at 640
            // the table goes to -120, at -270 it goes to 480. A friend at exactly 0 counts as
            // standing on the left.
            return new(asked, answer, View(place, 1.3f, aside, 40,
            [
                waits, Table(table, Foot, 940, 200, turn % 2 == 0 ? "#8FD3F5" : "#FFC2DA"),
                .. all.Select((name, n) =>
                {
                    // Three spots, 300 apart, with the middle one on the table's centre: for a
                    // table at 480 they are at 180, 480 and 780. Together they are 890 wide and
                    // fit on the 940 of the table; a fourth would stick out.
                    var at = table - 300 + n * 300;
                    // The spot bears the answer's name, and that is what it is compared by.
                    // Instead must point to the very node that stands in this view, so that the
                    // happy friend takes the place of the waiting one.
                    return Spot(name, at, -90, 290, 290, Fruit(name, at), name == answer ? [new Instead { of = waits }, .. then] : []);
                }),
            ]));
        }
        // A friend stands on the left unless at says otherwise, and this choice also sends the
        // table to the other side.
        static Node Wants(string who, Pose pose = Pose.Beg, float size = 1.2f, float at = x) => Friend(who, at, pose, size, Foot).Feels(Feeling.Hungry);
        // Stands without any feeling, so that the wrong friends on the last page give no hint.
        static Node Person(string who, float at) => Friend(who, at, Pose.Stand, 1.1f, Foot);

        // The pages are made inside the lambda, so Asked and turn do nothing until it is called.
        // On the last page Bear's spot is larger than the others because of the bowl he holds. It
        // reaches from 20 to 480, between Owl's, which ends at -120, and Rabbit's, which begins at
        // 630, so no two overlap.
        var quiz = By(new C4_L11_V8 { init_str = line, init_audio = Spoken(line) }, () => AskOnPages(Place.Market, "bear",
            Asked("Fox wants to shake it. Glug, glug, glug!", "coconut", ["cherry", "pineapple"], new(Place.Beach), 0, Wants("fox"),
                Friend("fox", x, Pose.Drink, 1.2f, Foot, Coconut).Feels(Feeling.Yummy), Pic("💦", x + 130, 330, 230).Floating().Comes(.3f)),
            Asked("Mouse wears them on her head. Two, please!", "cherry", ["watermelon", "strawberry"], new(Place.Market), 200, Wants("mouse", size: 1.6f, at: right),
                Friend("mouse", right, Pose.Dance, 1.6f, Foot, wears: "🍒"), Pic("🎶", right - 330, 300, 190).Floating().Comes(.3f)),
            // Bear helps, and a little less is carried.
            Asked("Panda can't carry it alone.", "watermelon", ["strawberry", "pineapple"], new(Place.Street), -200, Wants("panda"),
                Friend("panda", x - 190, Pose.PointUp, .85f, Foot).FacingRight(), Friend("bear", x + 190, Pose.PointUp, .85f, Foot), Pic("🍉", x, 260, 560).Floating().Wobbles(5, .3f).Wobbles(5, 1)),
            Asked("Rabbit wants the brown ball. It's green inside!", "kiwi", ["strawberry", "cherry"], new(Place.Garden), 100, Wants("rabbit", at: right),
                Friend("rabbit", right, Pose.Eat, 1.2f, Foot, "🥝").Feels(Feeling.Yummy)),
            Asked("Pip wants the fruit with long green hair.", "pineapple", ["melon", "coconut"], new(Place.Island), -100, Wants("pip", size: 1.35f),
                Friend("pip", x, Pose.Cheer, 1.35f, Foot, wears: "pineapple hat").Feels(Feeling.Proud), Pic("✨", x + 260, 330, 200).Floating().Comes(.3f)),
            Asked("Owl loves red hearts with a green hat.", "strawberry", ["blueberries", "pineapple"], new(Place.Market, Mood.Evening), 0, Wants("owl", size: 1.3f, at: right),
                Friend("owl", right, Pose.Eat, 1.3f, Foot, "dotted strawberry").Feels(Feeling.Yummy), Pic("❤️", right - 230, 330, 170).Floating().Comes(.2f), Pic("❤️", right + 200, 260, 200).Floating().Comes(.5f)),
            Asked("It's green outside, and it's green inside, too.", "melon", ["watermelon", "cherry"], new(Place.Beach, Mood.Evening), 200, Wants("bear", Pose.Think),
                // It rolls away with him.
                AsOne(Pic("🍈", 0, -230, 420).Floating().Turns(-90, .3f, 2), Friend("bear", 0, Pose.Cheer, .85f, -80).Floating().Meant().Feels(Feeling.Surprised)).At(x - 60, 0).Moves(x + 60, 0, .3f, 2)),
            Asked("They are blue and very small. Bear takes ten!", "blueberries", ["strawberry", "coconut"], new(Place.Market), -200, Wants("bear"),
                Friend("bear", x, Pose.Eat, 1.15f, Foot, "🫐").Feels(Feeling.Yummy), Text("10", 230, x - 330, 300, 400, color: "#3E4BB5", weight: 800).Comes(.4f)),
            Asked("Everything goes in here, and then we eat.", "bowl", ["boot", "hat"], new(Place.Market), 100, Wants("panda", Pose.Hold),
                Friend("mouse", x + 20, Pose.Cheer, 1, -60).Floating().Meant(), Pic("salad/9", x + 20, -130, 560)),
            new("Who says: I have to taste everything first?", "bear", View(new(Place.Garden, Mood.Evening), 1.3f, 0, 40,
                Spot("owl", x - 20, -130, 340, 580, Person("owl", x - 20)),
                Spot("bear", 250, -90, 460, 680, Friend("bear", 250, Pose.Hold, 1.2f, Foot, "salad/9"), Friend("bear", 250, Pose.Stand, 1.2f, Foot).Round(1).Feels(Feeling.Yummy), Pic("salad/0", 640, -330, 260)),
                Spot("rabbit", 790, -130, 320, 580, Person("rabbit", 790))))));
        return Closing(quiz, Grows.Cake).Ends("bear", "A fruit cake for everyone! I only have to taste it first.");
    }
}
