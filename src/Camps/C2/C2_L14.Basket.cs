/*
 * Builds V3, in which Panda looks for six things for his soup and then shows them one by one. The
 * questions go through AskOnPages, where In, Food and Seeks make the stage, the things and the
 * seeker. After adds six spoken lines with scenes, five of them made by Unpacks: a thing rises
 * from the basket, flies to Panda and leaves at .5, the moment at which he must get it in his
 * hands. Side, 1 or -1, mirrors that scene, so with 1 he stands at 230 and the basket at -560, and
 * with -1 the other way round.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda carries his basket through the world.
public sealed partial class C2_L14
{
    /// <summary>Wherever Panda puts down his basket, on one side or the other, he takes one thing out.</summary>
    static Node Unpacks(Backdrop place, int side, Sprite thing, Node panda, params IEnumerable<IPiece?> with) => View(place, 1.5f, side * 200, 60,
        [
            panda.At(side * 230, panda.Position.Y),
            Pic("🧺", side * -560, -270, 620).Floating(),
            Pic(thing, side * -560, -60, 260).Floating().Moves(side * -400, 260, 0, .3f).Moves(side * 150, 0, .3f, .2f).Leaves(.5f),
            .. with,
        ]);

    /// <summary>
    /// The x of 0 is only a start, since Unpacks puts him at 230 or -230 and keeps just the height
    /// given here. What he does is chained on by the caller, and Gets has to be at .5 to meet the
    /// end of the flight, .3 up and .2 down.
    /// </summary>
    static Node Panda(float size = 1.5f, float y = -480) => Friend("panda", 0, Pose.Point, size, y);

    // Then he looks for them, and somebody is always there already.
    public Node V3()
    {
        // Fixes zoom and height for the six questions, so that a page chooses just its place, its
        // hour and how far the view stands to the side.
        static Node In(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 60, with);
        // One name does two jobs: it finds the picture, and it is what the answer is compared
        // with. So it must be spelt just as in the question.
        Node Food(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, PictureOf(name), x, size, then);
        // He stands at the left edge and looks at the things, which begin at about -220. Each call
        // makes a new Panda, so he can appear both before and after an answer.
        static Node Seeks(Pose pose = Pose.Think) => Who("panda", -650, pose, 1.15f).FacingRight();
        // Kept in variables because each is needed twice: on the page, and in the Instead that
        // names whom the next Panda replaces. A fresh Seeks there would name somebody who isn't on
        // the page.
        Node tears = Seeks(Pose.Cry), cold = Seeks(Pose.Shoulders).Trembles(.3f);

        // A question's second text must be the name of one of the three foods on its page, and
        // what follows the size of that food belongs to the right answer. The scenes in After have
        // an order of their own, beginning with the potato, so match them by their line and not by
        // their index. There the four peels come at .7, 1, 1.3 and 1.6; each starts to fall .1
        // later and lands 170 further right, from -60 to 450.
        return AskOnPages(Place.Park, "panda",
            new("Oh, my eyes! What is it?", "onion", In(Place.Park, Mood.Day, 0, tears, Food("corn", -190, 320),
                Food("onion", 230, 430, new Instead { of = tears }, Seeks(Pose.Shrug).Feels(Feeling.Surprised), Pic(Sorry, 230, -225, 470), Friend("🦆", 490, Pose.Cry, .55f, -430), Pic("💦", 230, 70, 230).Comes(.2f)),
                Food("pot", 740, 330)), "Yes! I have an onion."),
            new("It's long and yellow. What is it?", "corn", In(Place.Farm, Mood.Day, 200, Seeks(), Food("potato", -220, 320),
                // Somebody is inside.
                Food("corn", 230, 470, Pic(PictureOf("corn"), 230, -200, 540).Wobbles(6, .1f).Wobbles(6, .8f), Friend("🐥", 300, Pose.Cheer, .8f, 0).Floating().Comes(.1f)), Food("herb", 740, 330)), "Yes! Corn is yellow."),
            new("It's small and green. It smells good!", "herb", In(Place.Meadow, Mood.Evening, -100, Seeks(Pose.Nose), Food("soup", -210, 330),
                Food("herb", 180, 400, Friend("🐐", 380, Pose.Eat, 1.8f, -430, PictureOf("herb")), Pic("💛", 560, 250, 170).Comes(.4f)), Food("onion", 800, 280)), "Yes! It's a green herb."),
            new("Where do we cook the soup?", "pot", In(Place.CampSite, Mood.Night, 0, Seeks(), Food("corn", -210, 310),
                // It's a warm bath.
                Food("pot", 230, 470, Pic("campfire", 230, -360, 420).Floating(), Friend("🐸", 230, Pose.Cheer, 1.1f, -110).Floating(),
                    Pic(PictureOf("pot"), 230, -90, 520).Floating(), Pic("🫧", 470, 170, 210).Comes(.3f)), Food("onion", 740, 310)), "Yes! The pot is big."),
            new("It's hot, and it's for everyone!", "soup", In(Place.Snow, Mood.Day, 200, cold, Food("herb", -210, 310),
                Food("soup", 230, 470, new Instead { of = cold }, Seeks(Pose.Cheer), Friend("🐧", 80, Pose.Cheer, .75f, -130).Floating(),
                    Friend("🐧", 370, Pose.Cheer, .75f, -130).Floating(), Pic(PictureOf("soup"), 230, -200, 620)), Food("pot", 750, 320)), "Yes! The soup is hot."),
            new("It's brown, and it grows in the ground.", "potato", In(Place.Garden, Mood.Evening, 0, Seeks(), Food("corn", -210, 310),
                // It has legs.
                Food("potato", 230, 400, Friend("mouse", 230, Pose.Carry, 1, -430), Pic(PictureOf("potato"), 230, 60, 430).Floating().Wobbles(7, .1f).Wobbles(7, .8f)), Food("soup", 750, 330)), "Yes! It's a potato."))
        .ChangesPlaces(2, -4, -6).After(
            // It loses its skin.
            ([("panda", "It's a potato.")], Unpacks(new(Place.Farm), 1, Potato, Panda().Does(Pose.Eat, .5f).Gets(Potato, .5f),
                Enumerable.Range(0, 4).Select(i => Oval(60 + i * 20, -80, 130, 36, "#B07A45").Turned(i * 40)
                    .Comes(.7f + i * .3f)
                    .Moves(-60 + i * 170, -360, .8f + i * .3f, .5f)))),
            // A duck swims in his tears.
            ([("panda", "I have an onion.")], Unpacks(new(Place.River), -1, "🧅", Panda(1.8f, -640).Gets("🧅", .5f).Does(Pose.Cry, .8f),
                Pic(Sorry, 250, -90, 330).Floating().Comes(.8f),
                Flat("water", 0, -450, 2000, 240, "#63B8F5", 0).Comes(.7f),
                Pic("🦆", -720, -290, 260).Floating().Comes(.8f))),
            // A flute!
            ([("panda", "Corn is yellow.")], Unpacks(new(Place.Hills, Mood.Evening), 1, Corn, Panda(1.3f, -430).Does(Pose.Drink, .5f).Gets(Corn, .5f).Feels(Feeling.Content, .5f),
                Friend("🐥", 690, Pose.Cheer, .9f, -420),
                Pic("🎵", 520, 150, 170).Floating().Comes(.8f).Moves(700, 330, .8f, 3),
                Pic("🎶", -60, 200, 190).Floating().Comes(1.3f).Moves(-170, 380, 1.3f, 3))),
            ([("panda", "It's a green herb.")], Unpacks(new(Place.Meadow), -1, "🌿", Panda(1.9f, -700).Does(Pose.Eat, .5f).Gets("🌿", .5f).Feels(Feeling.Content, .5f).Does(Pose.Sneeze, 1.2f),
                Near("wildflowers", -800, -340, 620),
                Pic("🐝", 230, 160, 190).Floating().Moves(900, 420, 1.3f, .6f))),
            ([("panda", "The pot is big.")], View(new(Place.CampSite, Mood.Night), 1.5f, 200, 60,
                Friend("panda", 0, Pose.Cheer, 1.15f, -230).Feels(Feeling.Laughs),
                Pic("pot", 0, -200, 1150).Floating(),
                Friend("🐁", 720, Pose.PointUp, 1.1f, -420).Feels(Feeling.Surprised))),
            // It is even too hot for somebody else.
            ([("panda", "The soup is hot.")], Unpacks(new(Place.Snow), -1, "soup", Panda().Gets("soup", .5f).Feels(Feeling.Sings, .8f),
                Pic("snowman gasps", -750, -130, 560).Grows(.6f, .8f, 1.6f).Moves(-750, -250, .8f, 1.6f),
                Pic("💨", 60, 20, 230).Floating().Mirrored().Comes(.9f).Moves(330, 80, 1, .8f).Leaves(1.9f))));
    }
}
