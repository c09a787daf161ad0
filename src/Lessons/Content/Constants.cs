namespace Kestova.Lessons;

/// <summary>How many parts a lesson has, and how lists show the one that was chosen.</summary>
public static class Constants
{
    public const int CAMP_BASE_PART_COUNT = 8, CAMP_750_PART_COUNT = 9, CAMP_1500_PART_COUNT = 9;

    public static readonly Color PART_SELECTED_COLOR = "#FF5B00", PART_NORMAL_COLOR = "#5A9A4C",
        LESSON_SELECTED_COLOR = PART_SELECTED_COLOR, LESSON_NORMAL_COLOR = PART_NORMAL_COLOR;
}
