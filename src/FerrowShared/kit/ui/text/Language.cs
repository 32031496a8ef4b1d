/*
 * Numbers the languages in an order unlike LocalizationManager's LanguageCodes: German is 1 here,
 * but index 2 there.
 */
namespace Corvane.FerrowShared;

public enum Language
{
    English = 0,
    German = 1,
    French = 2,
    Italian = 3,
    Spanish = 4,
    Portuguese = 5,
    Russian = 6,
    Japanese = 7,
    Indonesian = 8,
    Chinese = 9,
    Korean = 10,
}
