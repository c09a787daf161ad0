/*
 * Builds six scenes about a little star: the park, first letters, hide and seek, feeding, things
 * on a table and the night sky. Each method takes nothing, makes its own part, fills it with
 * pictures and questions, and adds an opening page through Opens. Park and Hiding draw a picture
 * for each question, while Letters, Feeding, Table and Sky ask several questions about one scene.
 * Questions and answers meet by name, as "moon" does in Sky, or by index, so both sides must
 * change together. The methods share no state, and the small drawing helpers inside them build new
 * nodes at each call.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The little star's afternoon, and its way home.
public sealed partial class C3_L25
{
    // What is found is used at once.
    static Node Park()
    {
        // Pairs of a picture and its size, named so that questions can reuse them: the slide is
        // the answer to the first question and a wrong choice in the second, and the swing is the
        // other way round.
        var (slide, swing, bench, sand) = (((Sprite)"🛝", 740f), ((Sprite)"scenery/swing", 760f), ((Sprite)"scenery/bench", 520f), ((Sprite)"sand", 520f));
        // The pair after the empty list is the answer, and those after -380 are the wrong choices.
        // The function places its nodes by offsets from x, so the reply fits wherever the answer
        // stands. The last two numbers of chained moves are start and length: the panda's first
        // move starts at .1 and lasts .5, so the next starts at .6.
        return new TestOneTapPart2().LooksOn(
            Choice("Climb up, sit down, and whee! What is it?", "slide", 0, new(Place.Park), [], slide,
                x => [Pic("🛝", x, -69, 740), Friend("panda", x + 70, Pose.SitOnTheGround, .75f, 0).FacingRight().Feels(Feeling.Laughs).Moves(x + 200, -170, .1f, .5f).Moves(x + 300, -330, .6f, .4f)], -380, swing, bench),
            Choice("It has two ropes. Where is the swing?", "swing", 1, new(Place.Park), [], swing,
                x => [Pic("scenery/swing", x, -61, 760), Friend("rabbit", x, Pose.Sit, .75f, -290).Feels(Feeling.Laughs).Moves(x + 80, -240, .1f, .4f).Moves(x - 80, -240, .5f, .7f).Moves(x, -290, 1.2f, .4f)], -380, slide, sand),
            Choice("Where is the blue bucket?", "bucket", 2, new(Place.Beach), [], ("🪣", 460),
                x => [Pic(Star, x, -60, 300).Moves(x, 190, .1f, .3f).Wobbles(12, .5f), Pic("🪣", x, -187, 460)], -380, (Dyed("🪣", "#FFC93C"), 460), (Dyed("🪣", "#F2504B"), 460)),
            Choice("We can build a castle with it. What is it?", "sand", 3, new(Place.Beach), [], sand,
                x => [Pic("finished castle of sand", x, -110, 640).Grows(.2f, 0, .01f).Grows(1, .05f, .5f), Pic(Star, x, 260, 190).Comes(.7f)], -380, ("⚽", 400), ("👒", 430)),
            Choice("You need it on your head when you ride a bike.", "helmet", 4, new(Place.Park), [], ("bike-helmet", 430),
                x => [Friend("fox", x, Pose.RideABike, 1.05f, -380, wears: "bike-helmet").FacingRight().Bobs(0, 40, .1f).Bobs(0, 40, .9f)], -380, ("👑", 400), ("🎩", 400)))
        .Opens(("fox happy", "Hooray, the park! Let's play.", Page(Place.Park,
            Friend("fox", -330, Pose.Run, 1.4f, -430).FacingRight().Moves(-60, -430, .1f, 1.2f),
            Pic(Star, 430, 60, 330).Moves(640, 160, .1f, 1.2f))));
    }

    // Somebody comes out of each picture when its letter is found.
    static Node Letters()
    {
        // Being static, it can't capture x, so the callers place the nodes themselves and pass
        // them in. What comes later goes through LeadsTo and stays apart from the thing that is
        // there from the start.
        static Node Seen(Place place, Node thing, params Node[] comes) => View(new(place), 1.25f, -140, 60, thing, LeadsTo(comes));
        const float x = -330;
        (string Letter, string Word, Node Page)[] words =
        [
            ("t", "tent", Seen(Place.CampSite, Pic("⛺", x, -60, 960), Friend("bear", x, Pose.Wave, .95f, -430).Comes(.1f))),
            ("n", "nest", Seen(Place.Forest, Pic("🪺", x, -90, 900), Friend("🐥", x, Pose.Cheer, 1.2f, 60).Comes(.1f))),
            ("r", "robot", Seen(Place.Laboratory, Pic("🤖", x, -60, 800), Pic("🎵", 80, 230, 300).Comes(.1f), Pic("🎶", -830, 130, 300).Comes(.4f))),
            ("z", "zebra", Seen(Place.Zoo, Friend("🦓", x, Pose.Stand, 1.9f, -430), Pic("❤️", 90, 260, 270).Comes(.1f))),
            ("w", "window", Seen(Place.Bedroom, Pic("scenery/window", x, 30, 900), Pic(Star, x + 170, 190, 260).Comes(.1f))),
            ("y", "yacht", Seen(Place.Sea, Pic("🛥️", x, -80, 960), Friend("mouse", x + 60, Pose.Wave, .85f, 40).Comes(.1f))),
        ];
        // The part needs a name of its own, because Own takes it as an argument while the scene
        // for LooksFor is still being built.
        var part = new TestOneTapPart { isRelated = true };
        // Pages, blocks and questions are all made from words, in the same order. A question finds
        // its block by the letter, so Letter must be the first letter of Word and differ from the
        // others. The capital is made here: "tent" is asked as "Tent. Which letter comes first?"
        return part.LooksFor(Place.Classroom, [Own(part, words.Select(w => w.Page)), Plank(595, 5, 640, 800)],
                [.. words.Select((w, i) =>
                {
                    // Mixes the blocks over two columns and three rows. As 5 and 6 have no common
                    // factor, i * 5 % 6 gives each cell once: 0, 5, 4, 3, 2, 1. For i = 1 the cell
                    // is 5, so column 1 and row 2, which is (742, -245). Another number of words
                    // needs other factors.
                    var (x, y) = (452 + i * 5 % 6 % 2 * 290, 255 - i * 5 % 6 / 2 * 250);
                    // Called twice for each letter, for the block at rest and the one that moves.
                    // There are six words and i % 5 picks the colours, so the last block has the
                    // colours of the first.
                    Node Block() => Panel(w.Letter, x, y, 260, 225, Pastels[i % 5], Text(w.Letter, 170, 0, 14, 250, 215, Strong[i % 5].Darker(.2f), weight: 800));
                    // The moving copy starts from the same x and y as the resting one, so the
                    // block seems to set off from its place.
                    return Playing(w.Letter, x, y, 260, 225, Block(), Block().Moves(-600, -190, .1f, .4f));
                })],
                [.. words.Select(w => ($"{char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}. Which letter comes first?", w.Letter))])
            .Opens(("owl happy", "S, s, star! And now you. Find the first letter.", Page(Place.Classroom,
            Friend("owl", -430, Pose.Explain, 1.4f, -430),
            Text("s", 330, 60, 150, 300, 400, Color.White, weight: 800),
            Pic(Star, 560, -130, 430).Wobbles(9, .3f).Wobbles(9, 1.2f))));
    }

    // They all hide in one garden, and she comes out where she is found.
    static Node Hiding()
    {
        (string Where, Func<float, bool, Node> Look)[] places =
        [
            ("in the box", (x, found) => AsOne(found ? Friend("pip", x, Pose.Cheer, .85f, -170).Floating() : null, Pic(found ? "open-box" : "📦", x, -210, 430))),
            ("under the umbrella", (x, found) => AsOne(Pic("⛱️", x, -110, 560), found ? Friend("pip", x - 30, Pose.Cheer, .58f, -390) : null)),
            ("behind the stone", (x, found) => AsOne(found ? Friend("pip", x, Pose.Cheer, .95f, -270).Floating() : null, Pic("🪨", x, -230, 460))),
            ("on the chair", (x, found) => AsOne(Pic("🪑", x, -130, 520), found ? Friend("pip", x, Pose.Cheer, .7f, -130).Floating() : Pic("blanket", x, -40, 330).Floating())),
            ("under the table", (x, found) => AsOne(found ? Friend("pip", x, Pose.Cheer, .52f, -390) : null, Kit.Table(x, -390, 440, 400), found ? null : Box(x, -215, 420, 330, 24, "#F2708A", "#D9506E"), Pic("🫖", x, 90, 170).Floating())),
        ];
        // Every place can be drawn with Pip or without her. What hides her is swapped along with
        // her: the closed box for the open one, and the blanket or the cloth for nothing. Order
        // inside AsOne matters too, as later nodes cover earlier ones.
        return new TestOneTapPart2().LooksOn([.. places.Select((place, question) =>
            {
                // Leaves out the place asked for, which is passed on its own, and one more, so
                // that three others remain to choose from. For question 0 place 3 is dropped and
                // 1, 2 and 4 remain. Over the five questions each place is dropped once.
                int[] seen = [.. Among(question, question, [.. Enumerable.Range(0, places.Length).Where(i => i != question && i != (question + 3) % places.Length)])];
                // The first number of the shift alternates between -100 and 100, so that
                // neighbouring questions don't show the garden from the same side.
                return ($"Pip is {place.Where}. Find her!", place.Where, View(new(Place.Garden), 1.25f, question % 2 * 200 - 100, 80,
                    seen.Select((i, at) =>
                    {
                        // Centres four places around 0, at -690, -230, 230 and 690. They are 460
                        // apart and 440 wide, so the areas to tap don't touch.
                        var x = (at - 1.5f) * 460;
                        // Only the right place gets a second look, with Pip out and a star above.
                        // Its name must equal the one given with the question; both are
                        // place.Where.
                        return i == question ? Spot(place.Where, x, -130, 440, 560, places[i].Look(x, false), places[i].Look(x, true), Pic(Star, x + 130, 330, 180).Comes(.4f))
                            : Spot(places[i].Where, x, -130, 440, 560, places[i].Look(x, false));
                    })));
            })])
            .Opens(("fox happy", "Ready or not, here we come! Where is Pip?", Page(Place.Park,
                Pic("scenery/oak", 430, 60, 1000),
                Friend("fox", -360, Pose.Eyes, 1.4f, -430),
                Pic(Star, 40, -200, 300).Wobbles(9, .3f))));
    }

    static Node Feeding()
    {
        // They wait behind a long counter.
        const float ground = -330, size = 1.1f;
        // Needed once in the scene and again in every reply, so it is a function and not a single
        // node.
        static Node Counter() => AsOne(Box(0, -350, 2000, 420, 0, "#D9A06B", "#BF8652"), Box(0, -145, 2000, 34, 8, "#F0C592", "#DDAA72"));
        var part = new TestDropPart();
        (string Name, string Who, string Line, Sprite Food, float X)[] guests =
        [
            ("bamboo", "panda", "The panda is hungry! Give it the bamboo.", "bamboo", 230),
            ("meat", "🦁", "The lion wants some meat.", "🥩", -690),
            ("carrot", "rabbit", "Who can eat the carrot? Give it to the rabbit.", "🥕", 690),
            ("honey", "bear", "Give the bear some honey.", "🍯", -230),
        ];
        // Kept as an array, because the replies must point at the very nodes that stand in the
        // scene. A query run twice would make new friends that nobody sees.
        Node[] hungry = [.. guests.Select(g => Friend(g.Who, g.X, Pose.Beg, size, ground).Feels(Feeling.Hungry))];
        // When the food arrives, Instead puts the eating friend in the place of hungry[i], so both
        // lists must keep the order of guests. The counter is drawn again after the eater, or he
        // would stand in front of it. The areas are 440 wide around friends 460 apart, so a food
        // can't be over two of them. The 4 in SideBySide must match the number of guests.
        return part.Brings(Place.Zoo, [Landscape(new(Place.Zoo), 1.3f, 0, 100), .. hungry, Counter()],
                250, SideBySide(4, 420).Select(x => new Vector2(x, -240)),
                [.. guests.Select((g, i) => new Bring(g.Line, g.Name, g.Food, (g.X, 80, 440, 480),
                    AsOne(new Instead { of = hungry[i] }, Friend(g.Who, g.X, Pose.Eat, size, ground, g.Food).Feels(Feeling.Yummy), Counter())))])
            .Opens(("bear hungry", "It's lunchtime, and we are so hungry!", Page(Place.Zoo,
                Friend("bear", -330, Pose.Beg, 1.4f, -430),
                Friend("🦁", 330, Pose.Beg, 1.4f, -430).Feels(Feeling.Hungry))));
    }

    static Node Table()
    {
        (string Line, Sprite Thing, int Count, Sprite Becomes)[] kinds =
        [
            ("Tap all the plates.", "plate", 4, "🍕"),
            ("Tap all the forks.", "fork", 3, "🍓"),
            ("Now tap all the glasses.", "glass", 3, "🥛"),
            // They are folded well.
            ("And the napkins!", "napkin", 2, "🦢"),
        ];
        // The counts, here 4, 3, 3 and 2, come from the same table as the cards below, so the part
        // can't expect more or fewer than there are.
        var part = new TestCountPart { m_Counts = [.. kinds.Select(k => k.Count)] };
        // Gives one entry for each card, holding the index of its kind: 0 0 0 0 1 1 1 2 2 2 3 3.
        int[] all = [.. kinds.SelectMany((k, i) => Enumerable.Repeat(i, k.Count))];
        part.CardList = [.. all.Select((kind, i) =>
        {
            var (thing, becomes) = (kinds[kind].Thing, kinds[kind].Becomes);
            // Mixes twelve cards over two rows of six, since i * 5 % 12 gives each cell once. For
            // i = 2 the cell is 10, so column 4 of the lower row: x is 1.5 * 290 = 435 and y is
            // -245. The numbers hold only while the counts add up to twelve.
            var (x, y) = ((i * 5 % 12 % 6 - 2.5f) * 290, i * 5 % 12 < 6 ? 0 : -245);
            Node Lies() => Pic(thing, x, y, 235).Floating();
            // The name is the index of the kind, so all four plates are called "0". A plate, fork
            // or napkin stays and gets a small picture on top, while a glass goes, as the full one
            // is drawn at its own size. The i passed to OnCardClick is the card's index in
            // CardList.
            return Spot($"{kind}", x, y, 270, 250, Lies(), thing.Name == "glass" ? null : Lies(), Pic(becomes, x, y + 20, thing.Name == "glass" ? 235 : 160).Floating().Comes(.05f)).Calls(part.OnCardClick, i);
        })];
        // The lines must keep the order of kinds, as counts and names go by it. The guests come
        // before the table, which hides their lower parts, and the cards come last to lie on top.
        // They are the same nodes that the part holds in CardList.
        return Asked(part, [.. kinds.Select(k => k.Line)],
            [
                Landscape(new(Place.LivingRoom), 1.2f, 0, 110),
                Friend("mouse", -700, Pose.Stand, .95f, -40).Feels(Feeling.Hungry),
                Friend("panda", -240, Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("fox", 240, Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("bear", 700, Pose.Stand, .85f, -20).Feels(Feeling.Hungry),
                // It's seen from where the guests' feet are.
                Cut("M -780 -130 L 780 -130 L 950 350 L -950 350 Z", 24, "#FFF6E3", "#FFE9C4"),
                Box(0, -375, 1910, 70, 24, "#E8A87A", "#C98858"),
                .. part.CardList,
            ])
            .Opens(("pip happy", "Our friends are coming! What is on the table?", Page(Place.LivingRoom,
                Pic("scenery/open door", 460, -10, 860),
                Friend("panda", 460, Pose.Wave, 1.1f, -400),
                Friend("pip", -400, Pose.Beckon, 1.4f, -430))));
    }

    // When it is found, the star is home.
    static Node Sky() => new TestOneTapPart().LooksFor(Place.Hills,
            [
                Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, 20),
                Pic("scenery/bough", 720, -20, 640),
                Friend("pip", 130, Pose.PointUp, .95f, -390),
            ],
            [
                Spot("moon", -650, 190, 430, 400, Pic("🌕", -650, 190, 430), Pic("🌝", -650, 190, 430).Wobbles(9, .1f).Wobbles(9, .8f)),
                Playing("rocket", "🚀", -430, -130, 320, rocket => rocket.Moves(-650, 190, .1f, 1).Grows(.3f, .1f, 1)),
                Playing("plane", "✈️", -120, 230, 320, plane => plane.Moves(1200, 700, .1f, 1.8f)),
                Playing("owl", 690, 90, 330, 340, Friend("🦉", 690, Pose.Sit, .9f, -50).Floating(), Friend("🦉", 690, Pose.Cheer, .9f, -50).Floating()),
                Spot("star", 400, -130, 260, 250, Pic(Star, 400, -130, 200), Pic("soft light", 300, 250, 460).Comes(1), Pic(Star, 400, -130, 200).Moves(300, 250, .1f, 1)),
            ],
            ("It's round, and we can see it at night. Where is the moon?", "moon"),
            ("It can fly to the moon. What is it?", "rocket"),
            ("It has two long wings and many windows. What is it?", "plane"),
            ("Who is awake at night? Hoo, hoo!", "owl"),
            ("It's small and yellow. Find the star.", "star"))
        .Opens(("pip surprised", "It's dark! Now stars can fly. What is in the sky?", Page(new Backdrop(Place.Hills, Mood.Night),
            Friend("pip", -330, Pose.PointUp, 1.4f, -430),
            Pic(Star, 330, -160, 330).Bobs(0, 230, .2f, .5f).Bobs(0, 230, 1.3f, .5f))));
}
