/*
 * Lays out nine pages, one for each line told, and on each of them a fox with mud on another part
 * of him. Everything comes from the table washed: its Line is spoken, its Name names both the page
 * and the motion that cleans it, and its Mud places the dirt and steers the sponge. The animator
 * and the pages meet only through paths such as "pages/Face/sponge", so the names in both must
 * agree.
 */
namespace Kestova.Camps;

// All over the world somebody washes another part of Fox.
public sealed partial class C1_L08
{
    public Node V5()
    {
        // Made before the table, because the first page takes this same node. The other pages have
        // foxes of their own, which part does not know of.
        var part = new C1_L08_V5 { fox = Bathing(-40, Pose.SitOnTheGround, 1.75f, -420) };
        (string Name, string Line, Vector2 Mud, float Size, Backdrop Place, Node[] Who)[] washed =
        [
            ("Stomach", "Wash your tummy. Hee, hee!", new(0, -190), 210, new(Place.River),
                [part.fox, Friend("🐁", 450, Pose.Laugh, 1.6f, -420)]),
            ("Face", "Wash your face.", new(165, -165), 150, new(Place.Jungle),
                [Bathing(-130, Pose.Stand, 2.8f, -1250), Friend("🐘", 640, Pose.Water, 1.3f, -400)]),
            ("Arm", "Wash your arm.", new(-40, -95), 90, new(Place.Park, Mood.Evening),
                [Bathing(-330, Pose.Point, 2, -720).FacingRight(), Friend("🐒", 570, Pose.Laugh, 1.4f, -430)]),
            ("Knees", "Wash your knees.", new(-95, -265), 130, new(Place.River, Mood.Evening),
                [Bathing(0, Pose.Stand, 2.1f, -390), Friend("🐾🐸", -480, Pose.Laugh, 1.1f, -430), Friend("🐾🐸", 500, Pose.Wave, 1.1f, -430)]),
            ("Legs", "Wash your legs.", new(5, -290), 80, new(Place.UnderSea),
                [Bathing(0, Pose.Stand, 1.85f, -380), Friend("🐠", -560, Pose.Stand, .9f, -160), Friend("🐙", 600, Pose.Laugh, 1.1f, -330)]),
            ("Shoulders", "Wash your shoulders.", new(-180, -170), 130, new(Place.Garden),
                [Bathing(0, Pose.Stand, 1.8f, -610), Friend("🦜", -620, Pose.Laugh, 1.3f, -420), Friend("🦜", 262, Pose.Wave, .75f, -205)]),
            ("Feet", "Wash your feet.", new(235, -345), 100, new(Place.Beach),
                [Bathing(-40, Pose.SitOnTheGround, 1.8f, -390), Friend("🦀", 640, Pose.Laugh, 1.2f, -400)]),
            ("Hands", "Wash your hands.", new(-293, 80), 90, new(Place.Snow),
                [Bathing(0, Pose.Shrug, 1.5f, -460), Friend("🐧", 620, Pose.Hold, 1.5f, -430, "🧼")]),
            ("Neck", "And wash your neck. All clean!", new(225, 10), 110, new(Place.Desert, Mood.Evening),
                [Bathing(-420, Pose.Shoulders, 1.35f, -420).Feels(Feeling.Laughs), Friend("🦒", 420, Pose.Stand, 2, -540)]),
        ];
        // One line per row, in the order of the table, just as the pages are made.
        Tell(part, [.. washed.Select(w => w.Line)]);
        // For the face, with Mud.X = 165, the sponge starts at 465, reaches the dirt at .6, rubs
        // between 125 and 205 until 1.8 and drifts to 175. The mud stays whole until .9 and has
        // faded by 2, so it goes while it is being rubbed.
        part.animator = new Animator
        {
            First = "-",
            // To and fro over the dirt, until it is gone.
            Motions = [.. washed.Select(w => new Motion
            {
                Name = w.Name,
                Length = 3,
                Tracks =
                [
                    Track.Of($"pages/{w.Name}/sponge", Moves.X, (0, w.Mud.X + 300), (.6f, w.Mud.X), (.9f, w.Mud.X - 40), (1.2f, w.Mud.X + 40), (1.5f, w.Mud.X - 40), (1.8f, w.Mud.X + 40), (3, w.Mud.X + 10)),
                    Track.Of($"pages/{w.Name}/mud", Moves.Opacity, (0, 1), (.9f, 1), (2, 0)),
                ],
            })],
        };
        // The sponge waits 300 to the right of the mud, which is also its first key, so it doesn't
        // jump when the motion starts. Mud is placed on the page and not on the fox: whoever
        // changes his pose, size or place must move it too. Both spots on the legs share one node
        // called "mud", so one track fades them together.
        return Scene(part, part.animator, Group("pages", 0, 0, World.Width, World.Height,
            [new PagesOfLines(), .. washed.Select(w => Named(w.Name, Page(w.Place,
            [
                .. w.Who,
                // Both legs are dirty.
                Named("mud", w.Name == "Legs" ? AsOne(SideBySide(2, 165).Select(x => MudAt(w.Mud.X + x, w.Mud.Y, w.Size))) : MudAt(w.Mud.X, w.Mud.Y, w.Size)),
                Group("sponge", w.Mud.X + 300, w.Mud.Y, 0, 0, Pic("🫧", 50, 84, 260), Pic("🧽", 0, 0, 240)),
            ])))]));
    }

    // In nothing but his fur.
    static Node Bathing(float x, Pose pose, float size, float y) => Friend("fox", x, pose, size, y).Wears(Clothes.Bathing | Clothes.Barefoot);
}
